using System.Collections;
using System.Numerics;
using Client.Core;
using Client.Ui.Clubs;
using Client.Ui.EulaMenu;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.MatchResult;
using Common.Core.Components.ControlState;
using Common.Ui.Buttons;
using Desktop;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using MatchTable = Client.Core.Billiard;

/// Registers, plays a few shots of a club match with the mouse and gives it up, keeps pictures of it all, and closes the game.
internal sealed class TestPlayer : KelvoBehavior
{
    private const int Shots = 2;
    private const float LongestSeconds = 120;
    private const int Mouse = -1;

    private Window _window = null!;
    private string _folder = "";

    public static void Begin(Window window, string folder)
    {
        var player = new SceneObject("Test player").AddComponent<TestPlayer>();
        player.engine.scenes.Keep(player.sceneObject);
        (player._window, player._folder) = (window, folder);
        player.StartProcedure(player.Play());
    }

    protected override void OnUpdate()
    {
        if (frame.realtimeSinceStartup < LongestSeconds)
            return;
        engine.log.Error("The match never came to its end");
        engine.Quit(1);
    }

    private IEnumerator Play()
    {
        yield return EnterMatch();
        for (var shot = 1; shot <= Shots; shot++)
        {
            while (Billiard8Pool.instance is not { isLocalPlayerTurn: true } || MatchTable.instance.controlStateModel.state != State.Controlling)
                yield return null;
            yield return Wait(1);
            Save($"turn {shot}");
            yield return Aim(Billiard8Pool.instance);
            yield return Shoot(shot);
            yield return Wait(1);
            Save($"shot {shot}");
        }
        yield return LeaveMatch();
        engine.Quit();
    }

    private IEnumerator EnterMatch()
    {
        while (Billiard8Pool.instance == null)
        {
            yield return Wait(.5f);
            if (Find<EulaMenu>() is { } welcome)
            {
                yield return Click(welcome.GetComponentInChildren<Slider>()!);
                Save("welcome");
                yield return Click((KelvoBehavior)welcome.playInputClickRegistrator);
            }
            if (Find<MainMenu>() is { } lobby)
            {
                Save("lobby");
                yield return Click((KelvoBehavior)lobby.playClickRegistrator);
            }
            if (Find<ClubSelectionMatchMenu>() is { } clubs)
            {
                Save("clubs");
                yield return Click((KelvoBehavior)clubs.GetComponentsInChildren<ClubWidget>().Single(card => card.clubIndex == 0).playClickRegistrator);
            }
            if (Find<ClubMatchEntryMenu>() is { } entry)
            {
                Save("entry");
                yield return Click((KelvoBehavior)entry.clubMatchEntryWidget.startMatchClickRegistrator);
            }
            if (engine.scenes.persistent.Find<ConsentSheet>()?.GetComponentInChildren<UiInputClickRegistrator>() is { } noConsent)
                yield return Click(noConsent);
        }
    }

    private IEnumerator LeaveMatch()
    {
        Billiard8Pool.instance.Forfeit();
        while (Find<MatchResultMenu>() is not { continueClickRegistrator: KelvoBehavior { isActiveAndEnabled: true } })
            yield return null;
        yield return Wait(.5f);
        Save("result");
        yield return Click((KelvoBehavior)Find<MatchResultMenu>()!.continueClickRegistrator);
        while (Find<MainMenu>() == null)
            yield return null;
    }

    private T? Find<T>() where T : BaseMenu => engine.scenes.active.Find<T>(includeInactive: false) is { inTransition: false } menu ? menu : null;

    private IEnumerator Click(KelvoBehavior button) => engine.pointer.FindPlace(button.sceneObject) is { } place ? Click(place) : Wait(0);

    private IEnumerator Click(Vector2 place)
    {
        engine.pointer.Press(Mouse, place);
        yield return null;
        engine.pointer.Release(Mouse, place);
        yield return Wait(.5f);
    }

    private IEnumerator Aim(Billiard8Pool match) =>
        Click(MatchTable.instance.billiardCamera.GetScreenPosition(match.GetBallsToHighlight()[0].viewTransform.position));

    private IEnumerator Shoot(int shot)
    {
        // the slider, from its grip down
        var place = new Vector2(88 * engine.density, engine.screenSize.Y * .7f);
        engine.pointer.Press(Mouse, place);
        for (var step = 0; step < 20; step++)
        {
            yield return null;
            place.Y -= 18 * engine.density;
            engine.pointer.Move(Mouse, place);
        }
        yield return Wait(.2f);
        Save($"pull {shot}");
        engine.pointer.Release(Mouse, place);
    }

    /// Saving a picture makes a long frame, which doesn't count.
    private static IEnumerator Wait(float seconds)
    {
        yield return null;
        yield return new WaitRealSeconds(seconds);
    }

    private void Save(string name) => _window.SavePicture(Path.Combine(_folder, $"{name}.png"));
}
