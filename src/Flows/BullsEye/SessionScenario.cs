/*
 * Runs a visit to the bull's-eye from entering its scene to leaving it. Process marks the session
 * as started on the server and runs SceneProcess, which loads the scene, repeats TableProcess
 * until the session token is cancelled, and then undoes its steps. Each pass of TableProcess reads
 * the rewards, sets the table up, asks for a choice and acts on it, so a played shot or a reset
 * table shows up in the next pass. The token is shared with AttemptScenario, where giving up a
 * shot cancels it.
 */
using System.Collections;
using Client.Core.BullsEye;
using Client.Core.Menus;
using Client.Core.Modes;
using Client.Ui.BullsEyeCore;
using Common.CancellationToken;
using Common.Core.Visualizers.Table;
using Common.Scenarios.Result;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using static Common.GameplayProtocols.Player.BullsEye.AvailableServerStateContext;
using MatchTable = Client.Core.Billiard;

namespace Client.Scenarios.BullsEye;

/// <summary>A visit to the bull's-eye: one table after another, until the player leaves or gives up a shot.</summary>
public sealed class SessionScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly Player.BullsEye.IModel _model = lobby.player.bullsEyeModel;
    private readonly Player.BullsEye.IController _controller = lobby.player.bullsEyeController;
    /// <summary>
    /// Cancelled in two places: here when the player leaves from the small menu, and in
    /// AttemptScenario when a shot is given up.
    /// </summary>
    private readonly CancellationToken _sessionCancellationToken = new();

    private ScenariosContext scenarios => lobby.scenariosContext;

    /// <param name="stashMenuPoxy">Of the menu that would cover the table.</param>
    public IEnumerator Process(IStashMenuPoxy stashMenuPoxy)
    {
        yield return _controller.SetSessionInProcess(true).WaitFinishedProcess();
        yield return lobby.RunUndisturbed(SceneProcess(stashMenuPoxy));
    }

    private IEnumerator SceneProcess(IStashMenuPoxy stashMenuPoxy)
    {
        var config = scenarios.coreConfiguration;
        // Static, and therefore set before the scene is loaded.
        MatchTable.billiardParameters = new BullsEyeParameters
        {
            context = new() { cue = GetCue() },
            matchControlPreferences = scenarios.matchControlPreferences,
            tableConfig = config.tablesConfig.bullsEyeTable,
            tableVisualizationTemplatePath = config.bullsEyePveConfig.tableVisualizationTemplatePath,
        };
        yield return TablePainting.Process(config.bullsEyePveConfig.tableVisualizationTemplatePath);
        var loading = scenarios.scenesLoader.LoadSceneAdditive(config.bullsEyePveConfig.sceneName);
        yield return loading.WaitFinishedProcess();
        // The menu is put away after the load has ended, so the player doesn't see a half-loaded
        // scene.
        stashMenuPoxy.Stash();
        // Paired with the pop below; the root canvas belongs to the scene that is unloaded there.
        lobby.globalContext.snapshotFiller.PushRootCanvas(CoreMenuMangerStaticContainer.instance!.rootCanvas);
        // Without an active table there would be no rewards or table index for the passes below to
        // work with.
        if (!_model.hasActiveTable)
            throw new Exception("Trying to start BullsEye session without active table");

        // The token is checked between passes, so a pass that cancels it still runs to its own
        // end.
        while (!_sessionCancellationToken.IsCancellationRequested())
            yield return TableProcess(BullsEyePve.instance!);

        yield return _controller.SetSessionInProcess(false).WaitFinishedProcess();
        yield return loading.result.StartUnload().WaitFinishedProcess();
        lobby.globalContext.snapshotFiller.PopRootCanvas();
        stashMenuPoxy.UnStash();
    }

    /// <summary>Closing the full menu bares the table; only the small menu's way back leaves.</summary>
    private IEnumerator TableProcess(BullsEyePve bullsEyePve)
    {
        // Read anew on each pass, because the last one may have collected a reward or replaced the
        // table.
        var rewards = _model.GetRewards();
        yield return SetupTableProcess(bullsEyePve, rewards);

        var (prepare, choice) = (new PrepareAttemptScenario(lobby, rewards), new ScenarioResult<BaseStartAttemptResult>());
        yield return prepare.Process<BullsEyePrepareMenu>(choice, PurchaseSources.BullsEyePaidAttemptMenu);
        // The second menu needs a new result: the first already holds the abort and would end the
        // menu's loop at once. The assignment also makes the checks below see the second answer.
        if (choice.GetValue() is AbortStartAttemptResult)
            yield return prepare.Process<BullsEyePrepareSimplifiedMenu>(choice = new(), PurchaseSources.BullsEyePaidAttemptSimplifiedMenu);

        // An attempt that fails to start simply returns, and the loop shows the same choices
        // again.
        if (choice.GetValue() is ApplyStartAttemptResult)
            yield return new AttemptScenario(lobby, bullsEyePve, _sessionCancellationToken).Process();
        else if (choice.GetValue() is NewTableStartAttemptResult)
            yield return _controller.ResetTable().WaitFinishedProcess();
        else
            _sessionCancellationToken.CancelRequest();
    }

    private IEnumerator SetupTableProcess(BullsEyePve bullsEyePve, BaseRewards rewards)
    {
        // Balls and rings from the previous pass are removed first; a table without a context has
        // nothing to clear.
        if (bullsEyePve.hasTableContext)
            yield return bullsEyePve.ClearTable().WaitFinishedProcess();
        bullsEyePve.coreBullsEyePveScreen.SetRewards([.. rewards.rewardGoods.Select((good, ring) =>
            new CoreBullsEyeRewardWidget.Context { isCollected = rewards.IsCollected(ring), coreGoodView = scenarios.goodsViewModel.GetCoreView(good) })]);
        bullsEyePve.coreBullsEyePveScreen.SetAttemptType(rewards is FreeRewards);

        var config = scenarios.coreConfiguration;
        // The model's index picks the layout, and IsCollected goes along as a function that the
        // table can ask per ring.
        var table = BullsEyePve.TableContext.Of(config.bullsEyePveConfig.bullsEyeTableConfigs[_model.tableIndex], rewards is FreeRewards, rewards.IsCollected);
        yield return bullsEyePve.PrepareTable(table, config.soundsConfig.bullsEyeCircleSoundNames).WaitFinishedProcess();
    }

    /// <summary>
    /// The cue's own level gives the plain specification, and the player's current collection rank
    /// is added on top of it.
    /// </summary>
    private global::Common.Core.BullsEye.Context.Cue GetCue()
    {
        var (cueKey, collection) = (lobby.player.deckModel.cueKey, lobby.player.cuesCollectionProgressionModel);
        var levelIndex = scenarios.cueDataModel.GetLevelIndex(cueKey);
        var plain = scenarios.cueDataModel.GetLevelSpecification(cueKey, levelIndex);
        return new() { cueKey = cueKey, levelIndex = levelIndex, cueLevelSpecification = collection.ranks[collection.rankIndex].AddTo(plain) };
    }
}

internal static class TableRewards
{
    /// <summary>
    /// False for rewards that aren't paid ones. With collected flags of true and false, ring 0
    /// gives true and ring 1 false; a ring outside the list throws.
    /// </summary>
    public static bool IsCollected(this BaseRewards rewards, int ring) => rewards is PaidRewards paid && paid.collected[ring];
}
