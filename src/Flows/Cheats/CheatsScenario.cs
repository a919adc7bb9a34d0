using System.Collections;
using Client.Cheats;
using Client.DataModels;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Cheats;
using Common.CancellationToken;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Cheats;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using static Client.Ui.Cheats.CheatsMenu;
using static Client.Ui.Cheats.CheatsMenuContext;

namespace Client.Scenarios;

/// <summary>Keeps the way to the cheats on the screen, for as long as the session lasts.</summary>
public sealed class CheatsOverlayScenario(
    LobbyMainFlowScenariosContext lobby, IMenuManager menuManager, Servers.PlayerAuthorization.ICheatsController playerAuthorizationCheats)
{
    public IEnumerator Process() => menuManager.Run<CheatsOverlayMenu>(overlay =>
    {
        var executor = new CheatsExecutor(lobby, playerAuthorizationCheats, overlay);
        return new Builder()
            .AddAction(new LongPressButtonWidgetClickCondition(overlay.cheatsButton), () => new CheatsScenario(lobby, executor).Process(menuManager))
            .AddAction(new LongPressButtonWidgetHoldCondition(overlay.cheatsButton), () => overlay.SetButtonVisible(false))
            .AddAction(new LongPressButtonWidgetHoldCondition(overlay.hiddenButton), () => overlay.SetButtonVisible(true))
            .Build().LoopProcess(() => false);
    });
}

/// <summary>Choose a command, fill in its arguments, apply it.</summary>
public sealed class CheatsScenario(LobbyMainFlowScenariosContext lobby, CheatsExecutor executor)
{
    private readonly CheatsMaps _cheatsMaps = new(lobby.globalContext.clock.GetUtcNow().UtcDateTime.Date);
    private readonly CancellationToken _closed = new();
    private CommandType? _chosenCommand;

    public IEnumerator Process(IMenuManager menuManager) => menuManager.Run<CheatsMenu, CheatsMenuContext>(CreateContext(), LifeCycleProcess);

    private static IEnumerable<EntityContext> Keys(IEnumerable<string> keys) => keys.Select(key => new EntityContext(key, key));

    private static void ShowFailedMessage(CheatsMenu menu, Exception exception) =>
        menu.resultStatusWidget.ShowFailed(exception is CommandExecutionFailedException ? exception.Message : $"{exception.GetType().Name}: {exception.Message}");

    private IEnumerator LifeCycleProcess(CheatsMenu menu)
    {
        var clicks = new Builder()
            .AddAction(menu.closeClickRegistrator, _closed.CancelRequest)
            .AddAction(menu.applyClickRegistrator, () => ApplyProcess(menu))
            .AddAction(menu.clearClickRegistrator, () => Clear(menu));
        foreach (var (tab, click) in menu.tabButtons)
            clicks.AddAction(click, () => menu.SetActiveTab(tab));
        foreach (var (command, click) in menu.commandButtons)
            clicks.AddAction(click, () => Choose(menu, command));
        foreach (var (key, click) in menu.keyButtons)
            clicks.AddAction(click, () => menu.ReplaceOrAddArgument(key));
        return clicks.Build().LoopProcess(_closed);
    }

    private void Choose(CheatsMenu menu, CommandType command)
    {
        _chosenCommand = command;
        menu.SetChosenCommand(_cheatsMaps.commandViews[command]);
    }

    private void Clear(CheatsMenu menu)
    {
        _chosenCommand = null;
        menu.Clear();
        menu.resultStatusWidget.Clear();
    }

    private IEnumerator ApplyProcess(CheatsMenu menu)
    {
        if (_chosenCommand is not { } type)
        {
            menu.resultStatusWidget.ShowFailed("No command selected");
            yield break;
        }
        if (TryRead(menu, type) is not { } command || executor.ExecuteCheat(command) is not { } execution)
            yield break;
        yield return execution.WaitFinishedProcess();
        if (execution.exception is { } exception)
        {
            ShowFailedMessage(menu, exception);
            yield break;
        }
        Clear(menu);
        menu.resultStatusWidget.ShowSuccess($"Command '{_cheatsMaps.commandViews[type].title}' completed successfully");
    }

    private Command? TryRead(CheatsMenu menu, CommandType type)
    {
        try
        {
            return _cheatsMaps.commandFactories[type](menu.inputField.text);
        }
        catch (Exception exception)
        {
            ShowFailedMessage(menu, exception);
            return null;
        }
    }

    private CheatsMenuContext CreateContext()
    {
        var player = lobby.player;
        var keys = new Dictionary<Tab, IEnumerable<EntityContext>>
        {
            [Tab.LootBoxes] = Keys(player.cheatsModel.lootBoxKeys),
            [Tab.SlotPresets] = Keys(player.cheatsModel.slotRewardPresetKeys),
            [Tab.Cues] = player.cuesCollectionModel.allCues.Select(cue => new EntityContext($"{cue.Key} '{cue.Value.rarity}'", cue.Key)),
            [Tab.Assistants] = Keys(player.assistantsCollectionModel.allAssistantKeys),
            [Tab.Emojis] = Keys(player.reactionsCollectionModel.allEmojiKeys),
            [Tab.Phrases] = Keys(player.reactionsCollectionModel.allPhraseKeys),
            [Tab.PveEpisodeBalls] = Keys(player.pveEpisodeBallsCollectionsModel.GetAllBallsKeys()),
            [Tab.Boosters] = Keys(player.coreParametersBoostersModel.boosters.Keys),
            [Tab.MatchFinishReason] = Keys(Enum.GetNames<MatchFinishReason>()),
        };
        return new(_cheatsMaps.commandViews, keys, new ServerUtcNowProvider(player.timer));
    }
}
