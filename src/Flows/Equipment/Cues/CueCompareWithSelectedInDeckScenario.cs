using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Views.Equipment;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using Menu = Client.Ui.LobbyClientState.CueCompareWithSelectedInDeckMenu;

namespace Client.Scenarios.Equipment;

/// <summary>Sets a cue beside the deck's, as both are or as they could be.</summary>
public sealed class CueCompareWithSelectedInDeckScenario(LobbyMainFlowScenariosContext lobby, string cueKeyToCompare)
{
    private readonly BackButtonHandler _back = new();
    private readonly CancellationToken _closed = new();

    public IEnumerator Process() => lobby.topPanelsContextStackController.Run(
        new ContextBuilder().WithBackButton(_back).WithCurrentMenuName("CuesCompareHeader"),
        lobby.mainFlowMenuManager.Run<Menu, Menu.Context>(CreateMenuContext(isMaxProgress: false), LifeCycleProcess));

    private Menu.Context CreateMenuContext(bool isMaxProgress)
    {
        var (cues, deckCueKey) = (lobby.scenariosContext.cueViewModel, lobby.player.deckModel.cueKey);
        Func<string, Cue> getCue = isMaxProgress ? cues.GetCueAtMaxLevel : cues.GetCue;
        var areBothMaxLevel = cues.GetCue(deckCueKey).maxLevelReached && cues.GetCue(cueKeyToCompare).maxLevelReached;
        return new(getCue(deckCueKey), getCue(cueKeyToCompare), cues.GetCueParameterCompareView(), !areBothMaxLevel, isMaxProgress);
    }

    private IEnumerator LifeCycleProcess(Menu menu)
    {
        var toolTips = new CardToolTips(lobby);
        var clicks = new Builder()
            .AddAction(_back, _closed.CancelRequest)
            .AddClosing(menu, _closed.CancelRequest)
            .AddAction(menu.selectCueClickRegistrator, SelectProcess)
            .AddAction(menu.maxProgressModeClickRegistrator, () => menu.Prepare(CreateMenuContext(isMaxProgress: true)))
            .AddAction(menu.currentProgressModeClickRegistrator, () => menu.Prepare(CreateMenuContext(isMaxProgress: false)));
        toolTips.AddTo(clicks, menu.rows);
        yield return clicks.Build().LoopProcess(_closed);
        toolTips.Hide();
    }

    private IEnumerator SelectProcess()
    {
        yield return lobby.player.deckController.SelectCue(cueKeyToCompare).WaitFinishedProcess();
        _closed.CancelRequest();
    }
}
