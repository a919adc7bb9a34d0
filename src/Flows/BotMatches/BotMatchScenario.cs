/*
 * Runs one offline match over the lobby as a chain of coroutines. Process keeps the lobby's top
 * panels hidden while MatchProcess runs; that one sets the match parameters, loads the table
 * scene, starts the match and waits for its end. ShowResult then holds the flow until the player
 * continues, after which the menu comes back and the scene is unloaded.
 */
using System.Collections;
using Client.Core;
using Client.Core.Modes;
using Client.Core.Offline;
using Orvex;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using MatchTable = Client.Core.Billiard;

namespace Client.Scenarios;

/// <summary>A friendly match against the bot, which costs and pays nothing.</summary>
internal sealed class BotMatchScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly LocalTutorials _tutorials = new();

    public IEnumerator Process(IStashMenuPoxy mainMenuStash)
        => lobby.topPanelsContextStackController.Run(LobbyTopPanelsVisualization.Context.hidden, MatchProcess(mainMenuStash));

    private IEnumerator MatchProcess(IStashMenuPoxy mainMenuStash)
    {
        var context = lobby.scenariosContext;
        // The parameters are handed over through a static property, so they must be in place
        // before the scene is loaded.
        MatchTable.billiardParameters = OfflineMatch.Create(Engine.current, lobby.globalContext.random.Next()) with
        {
            clubMatchTutorials = _tutorials,
            matchControlPreferences = context.matchControlPreferences
        };
        var scene = context.scenesLoader.LoadSceneAdditive(BilliardScene.Name);
        // A null instance fails the pattern too, so one loop waits both for the pool to exist and
        // for it to be ready.
        while (Billiard8Pool.instance is not { state: Pool8States.WaitAllowedStartMatchCycle })
            yield return null;
        // Stashed once the table is ready, so the lobby menu stays up during the load.
        mainMenuStash.Stash();
        var match = Billiard8Pool.instance;
        match.AllowStartMatchCycle();
        while (match.isGameInProcess)
            yield return null;
        yield return ShowResult(match);
        mainMenuStash.UnStash();
        yield return scene.result.StartUnload().WaitFinishedProcess();
    }

    private static IEnumerator ShowResult(Billiard8Pool match)
    {
        new Node(new SceneObject("Result")).Add(Nodes.New(out ResultScreen screen));
        var players = match.parameters.context;
        var isWon = match.matchResult!.winnerPlayerIndex == match.playerParticipantIndex;
        screen.Show(isWon ? players.playerParticipant : players.opponentParticipant);
        while (!screen.isContinueClicked)
            yield return null;
        screen.sceneObject.parent!.Destroy();
    }
}
