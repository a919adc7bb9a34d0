using System.Numerics;
using Client.Ui.Pve;
using Common.Core.Common.Ui;
using Common.Core.Pve.Authoring;
using Common.Core.Pve.Rules;
using Common.Core.Pve.Scenarios;
using Common.Core.Pve.UI;
using Lobby = Client.Ui.MainMenu.MainMenu;

namespace Journeys;

// a level of the episodes
partial class Game
{
    /// <summary>None before the level has begun and after its table has gone.</summary>
    public PveMatch? level => Do(() => isRunning ? Root.Find()?.match : null);

    /// <summary>From the lobby to the home of the episodes, past its welcome.</summary>
    public void OpenEpisodes()
    {
        var isFirstVisit = !player.pveActivityMonitorModel.firstVisitWatched;
        Click<Lobby>(menu => menu.pveLobbyButtonWidget);
        if (isFirstVisit)
            Click<PveReadyToStartTutorialMenu>(welcome => welcome.startClickRegistrator);
        AwaitEpisodesHome();
    }

    public void AwaitEpisodesHome() => Until(() => menus.Contains(nameof(PveRootMenu)) && level == null && Find<PveLoadingMenu>() == null
        && Find<PveReadyToStartTutorialMenu>() == null && IsAtRest(Find<PveRootMenu>()!.sceneObject), what: "the home of the episodes");

    /// <summary>From the home of the episodes to the first shot.</summary>
    /// <param name="inLobby">Before Play is pressed.</param>
    public PveMatch EnterLevel(Action? inLobby = null)
    {
        Click<EpisodeMatchPlayButtonWidget>(button => button.playClickRegistrator);
        Await<PveEpisodeMatchLobbyMenu>();
        inLobby?.Invoke();
        Click<PveEpisodeMatchLobbyMenu>(menu => menu.playClickRegistrator);
        Until(() => level != null);
        AwaitLevelTurn();
        return level!;
    }

    /// <summary>Until the player may shoot. Tutorials are closed on the way.</summary>
    /// <returns>False when the level is won, or no attempt is left.</returns>
    public bool AwaitLevelTurn() => Do(() =>
    {
        var match = level!;
        while (true)
        {
            Until(() => Find<TutorialMenu>() != null || match.components.sessionResult != null || Find<OutOfAttemptsMenu>() != null
                || match.isControlling && Find<StreakMessageWidget>() == null, what: "the next attempt");
            if (Find<TutorialMenu>() == null)
                return match.isControlling;
            Click<TutorialMenu>(card => card.closeClickRegistrator);
            AwaitGone<TutorialMenu>();
        }
    });

    /// <param name="force">In metres a second.</param>
    public void ShootAlong(Vector2 direction, float force) => Do(() =>
    {
        AimAlong(direction);
        Strike(GetPull(force));
    });

    /// <summary>Plays the solver's shot, with the pointer.</summary>
    public void ShootAsSolver() => Do(() =>
    {
        var shot = new ShotSolver(level!).Choose();
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(shot.angle));
        ShootAlong(new Vector2(-cos, sin), shot.force);
    });

    /// <summary>Until the winner's screen comes.</summary>
    public void ClearTable() => Do(() =>
    {
        while (AwaitLevelTurn())
            ShootAsSolver();
        if (level!.components.sessionResult != true)
            Fail("The solver has run out of attempts");
    });

    /// <summary>Until the table has gone, or what an event shows over it has come.</summary>
    public void WinLevel()
    {
        ClearTable();
        AwaitText("Continue");
        Wait(.5);
        Click<WinnerMessageWidget>(winner => winner.continueClickRegistrator);
        AwaitGone<RewardCounterWidget>();
    }

    /// <summary>Nudges the cue ball towards the table's middle line until more attempts are offered.</summary>
    public void MissAll()
    {
        while (AwaitLevelTurn())
            ShootAlong(new Vector2(0, cueBallPosition.Y > 0 ? -1 : 1), 0);
    }

    public void GiveUpLevel()
    {
        Click<MainMenu>(menu => menu.settingsClickRegistrator);
        Click("Leave the table");
        Click<ForfeitConfirmMenu>(dialog => dialog.confirmClickRegistrator);
    }
}
