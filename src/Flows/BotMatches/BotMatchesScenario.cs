/*
 * Plays offline matches in an endless loop, starting from the loading menu. Process does its
 * one-time setup and hides that menu, then repeats the same round: set the static match
 * parameters, load the table scene, start the match, wait for its end, show the winner and unload.
 * Each wait polls Billiard8Pool.instance or the result screen once a frame.
 */
using System.Collections;
using Client.Core;
using Client.Core.Modes;
using Client.Core.Offline;
using Client.PlatformOrvex;
using Client.Ui.LoadingMenu;
using Common.Core.Configuration;
using Orvex;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using MatchTable = Client.Core.Billiard;

namespace Client.Scenarios;

/// <summary>Plays one match against the bot after another until there is a lobby to start them from.</summary>
internal sealed class BotMatchesScenario(ScenariosContext context, Presentation presentation, StartShowAsyncOperationResult<LoadingMenu> loading)
{
    public IEnumerator Process()
    {
        var engine = presentation.menuFactory.engine;
        // Made once, outside the loop, so that the matches share one tutorials object.
        var tutorials = new LocalTutorials();
        DeterminismTest.PrepareFirstShot(context.coreConfiguration);
        yield return loading.menu.SetLoadingProgress(1);
        presentation.mainFlowMenuManager.HideCurrentMenuImmediately(loading.hideMenuHandler);
        // There is no way out of this loop from inside; it lasts as long as the coroutine is run.
        while (true)
        {
            // Written anew each round, with a new random number, before the scene that reads it is
            // loaded.
            MatchTable.billiardParameters = OfflineMatch.Create(engine, engine.random.Range(0, int.MaxValue)) with
            {
                clubMatchTutorials = tutorials,
                matchControlPreferences = context.matchControlPreferences
            };
            var scene = context.scenesLoader.LoadSceneAdditive(BilliardScene.Name);
            while (Billiard8Pool.instance is not { state: Pool8States.WaitAllowedStartMatchCycle })
                yield return null;
            var match = Billiard8Pool.instance;
            match.AllowStartMatchCycle();
            while (match.isGameInProcess)
                yield return null;
            yield return ShowResult(match);
            // Waits for the unload to end, so that the next round doesn't load a second table over
            // this one.
            yield return scene.result.StartUnload().WaitFinishedProcess();
        }
    }

    private static IEnumerator ShowResult(Billiard8Pool match)
    {
        new Node(new SceneObject("Result")).Add(Nodes.New(out ResultScreen screen));
        var players = match.parameters.context;
        var isWon = match.matchResult!.winnerPlayerIndex == match.playerParticipantIndex;
        screen.Show(isWon ? players.playerParticipant : players.opponentParticipant);
        while (!screen.isAgainClicked)
            yield return null;
        screen.sceneObject.parent!.Destroy();
    }
}
