using System.Collections;
using Client.Player.Pve.Events.RewardLine;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Pve.Events;
using Client.Ui.ToolTips;
using Client.Ui.Views.Pve.Events.RewardLine;
using Client.ViewModels.Badge;
using Client.ViewModels.Pve.Events;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using static Common.GameplayProtocols.Player.Pve.Events.RewardLineContext;

namespace Client.Scenarios.Pve.Events;

/// <summary>All that the flows need of the likes or of the treasure.</summary>
/// <param name="name">Stands in the keys of its texts.</param>
internal sealed record RewardLine(
    string name, IModel model, IEvents events, IController controller, RewardLineViewModel viewModel, IBadgesCounter badges)
{
    public static RewardLine Likes(LobbyMainFlowScenariosContext lobby) => new(
        "Likes", lobby.player.pveLikesEventModel, lobby.player.pveLikesEventEvents, lobby.player.pveLikesEventController,
        lobby.scenariosContext.pveLikesViewModel, lobby.scenariosContext.pveBadgesCounterViewModel.eventLikesBadgesCounter);

    public static RewardLine Treasure(LobbyMainFlowScenariosContext lobby) => new(
        "Treasure", lobby.player.pveTreasureEventModel, lobby.player.pveTreasureEventEvents, lobby.player.pveTreasureEventController,
        lobby.scenariosContext.pveTreasureViewModel, lobby.scenariosContext.pveBadgesCounterViewModel.eventTreasureBadgesCounter);

    public RewardLinePreviewContainerWidget.Context CreatePreviewContext() =>
        new(viewModel.CreateView(), viewModel.GetCurrentStyleConfig()?.eventPreviewWidgetPrefab, badges.GetCount());
}

/// <summary>The screen of the likes or of the treasure; without a running event it does nothing.</summary>
internal abstract class RewardLineScenario<TMenu, TWidget>(LobbyMainFlowScenariosContext lobby, RewardLine line) : ICancellationToken
    where TMenu : BaseEventMenu<TWidget> where TWidget : BaseEventWidget
{
    private IToolTipHandler? _tooltipHandler;

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected RewardLine line { get; } = line;
    protected TWidget widget { get; private set; } = null!;

    /// <summary>The way back counts at any time, also during a show.</summary>
    protected bool isLeft => widget.header.closeClickRegistrator.isClicked || !line.model.running;

    /// <summary>The event has changed since the widget was filled.</summary>
    protected bool isDirty { get; private set; }

    public IEnumerator Process()
    {
        if (line.viewModel.GetCurrentStyleConfig() is not { } style)
            yield break;
        line.viewModel.onChanged += SetDirty;
        yield return lobby.RunDialog<TMenu, EventMenuContext>(new(line.viewModel.CreateActiveView(), style.eventWidgetPrefab), menu =>
        {
            widget = menu.eventWidget;
            return LifeCycleProcess();
        });
        line.viewModel.onChanged -= SetDirty;
        lobby.toolTipsManager.HideIfShown(_tooltipHandler);
    }

    /// <summary>Leaving cuts every show short.</summary>
    bool ICancellationToken.IsCancellationRequested() => isLeft;

    protected abstract IEnumerator LifeCycleProcess();

    protected virtual IEnumerator ShowInfoMenuProcess() => new EventInfoScenario(lobby).Process(new(line.viewModel.GetCurrentStyleConfig()!.eventInfoWidgetPrefab));

    protected Builder DeclareClicks() => new Builder()
        .AddAction(widget.header.infoClickRegistrator, ShowInfoMenuProcess)
        .AddAction(widget.progressPointsToolTipClickRegistrator, () => { _tooltipHandler = lobby.toolTipsManager.ShowText(widget.progressPointsToolTipSetup); });

    protected void Refresh()
    {
        isDirty = false;
        if (line.viewModel.CreateView() is { } view)
            widget.Refresh(view);
    }

    /// <summary>The next show begins where this one has ended.</summary>
    protected IEnumerator MarkProgressAsSeen(int points)
    {
        yield return line.controller.SetLastWatchedTokensProgress(points).WaitFinishedProcess();
        SetDirty();
    }

    /// <param name="opening">Is played between the answer and the reveal.</param>
    protected IEnumerator CollectProcess<TStopped>(int rewardIndex, Func<IEnumerator>? opening = null) where TStopped : Exception
    {
        var collecting = line.controller.CollectReward(rewardIndex);
        yield return collecting.WaitFinishedProcess();
        if (collecting is { isFailed: true, exception: TStopped })
            yield break;
        if (collecting.isFailed)
            throw new Exception($"Unhandled error during {line.name} collecting reward", collecting.exception);
        if (opening != null)
            yield return opening();
        yield return new AppliedGoodsScenario(lobby).Process(collecting.result);
    }

    protected void ShowRewardToolTip(GoodToolTipSetup setup, int rewardIndex)
    {
        var reward = line.viewModel.CreateRewardView(rewardIndex);
        _tooltipHandler = reward.state == RewardView.State.NotReached && line.model.runningState is not IFinishedState
            ? lobby.toolTipsManager.ShowLockedGood(setup, reward.goodView, $"Pve{line.name}RewardToolTipTitle", $"Pve{line.name}RewardToolTipDescription")
            : lobby.toolTipsManager.ShowGood(setup, reward.goodView);
    }

    private void SetDirty() => isDirty = true;
}

internal sealed class EventInfoScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(PveEventInfoMenu.Context context) =>
        lobby.RunDialog<PveEventInfoMenu, PveEventInfoMenu.Context>(context, LifeCycleProcess);

    private static IEnumerator LifeCycleProcess(PveEventInfoMenu menu)
    {
        // begun before the show, so that a click during it counts
        var closing = new Builder().LoopUntil(menu.closeClickRegistrator, menu.backgroundCloseClickRegistrator, menu.confirmClickRegistrator);
        yield return menu.ShowInfo();
        yield return closing;
    }
}
