using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Player.SlotLootBoxes;
using Client.Scenarios.Ads;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Exchange;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Leagues;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Scenarios.Shop;
using Client.Ui.SlotLootBoxMenu;
using Client.Ui.SlotLootBoxMenu.Overflow;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.SlotLootBox;

/// <summary>The dialog of a won box. It ends when the box is opened or the player has closed it.</summary>
public abstract class WonBoxScenario(LobbyMainFlowScenariosContext lobby)
{
    private IAppliedGood? _content;

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected IPlayer player => lobby.player;
    protected ScenariosContext scenarios => lobby.scenariosContext;
    protected CancellationToken closed { get; } = new();

    protected IEnumerator Run<T, TContext>(TContext context, Func<T, IEnumerator> process, ShopCounters? counters = null) where T : BaseLootBoxMenu, IMenu<TContext>
    {
        return lobby.topPanelsContextStackController.Run(new ContextBuilder().WithSoftCurrency(counters?.soft).WithHardCurrency(counters?.hard), DialogProcess());

        IEnumerator DialogProcess()
        {
            yield return lobby.mainFlowMenuManager.Run(context, process, waitsForHiding: false);
            if (_content != null)
                yield return new AppliedGoodsScenario(lobby).Process(_content);
        }
    }

    /// <summary>Without the gems, or after a refusal, the dialog stays.</summary>
    protected IEnumerator OpenForGemsProcess(Func<IAsyncOperation<IAppliedGood>> request, long price)
    {
        var bought = new ScenarioResult<Result<IAppliedGood>>();
        yield return new HardBuyScenario(lobby).Process(request, bought, price);
        if (bought.GetValue() is { isSuccess: true } success)
            Close(success.result);
    }

    protected void Close(IAppliedGood? content)
    {
        _content = content;
        closed.CancelRequest();
    }
}

/// <summary>A box in its slot: it follows the box from locked over unlocking to unlocked.</summary>
/// <param name="tutorialAnalytics">Only for the box that the tutorial is about.</param>
public abstract class BaseSlotLootBoxScenario(LobbyMainFlowScenariosContext context, int slotIndex, Sender? tutorialAnalytics) : WonBoxScenario(context)
{
    private int _shownRevision = context.player.revision;
    private bool _couldShowAd;

    protected Sender? tutorialAnalytics { get; } = tutorialAnalytics;
    protected bool canShowAd => lobby.globalContext.adMerraService.rewardedAdUnit.model.canShow;

    protected SlotLootBoxMenu.Context CreateMenuContext()
    {
        var (model, viewModel) = (player.slotLootBoxesModel, scenarios.slotLootBoxesViewModel);
        var (presetKey, good) = (model.GetRewardPresetKey(slotIndex), model.GetLootBoxGood(slotIndex));
        return new(viewModel.GetWonLootBox(presetKey, good), GetState(), model.adsSkipTime, viewModel.IsWelcomeLootbox(presetKey) ? viewModel.GetCueCard(good) : null);
    }

    protected virtual SlotLootBoxMenu.State GetState() => scenarios.slotLootBoxesViewModel.GetState(slotIndex);

    protected IEnumerator LifeCycleProcess(SlotLootBoxMenu menu, Builder clicks) => clicks.Build().LoopProcess(closed, () => RefreshIfChanged(menu));

    protected IEnumerator UnlockingProcess()
    {
        yield return player.slotLootBoxesController.StartUnlockingLootBox(slotIndex).WaitFinishedProcess();
    }

    protected IEnumerator OpenNowProcess()
    {
        // the countdown may have ended in the frame of the click
        if (!scenarios.slotLootBoxesDataModel.HasOpenNowPrice(slotIndex))
            yield break;
        tutorialAnalytics?.SendStepEvent(MetaTutorials.OpenFirstLootbox.OpenNowStep);
        yield return OpenForGemsProcess(
            () => tutorialAnalytics == null
                ? player.slotLootBoxesAccelerationHardBuyer.Buy(new IAccelerationHardBuyer.SlotContext(slotIndex))
                : player.firstLootBoxOpenTutorialAccelerationBuyer.Buy(slotIndex),
            scenarios.slotLootBoxesDataModel.GetOpenNowPrice(slotIndex));
    }

    protected IEnumerator OpenProcess()
    {
        var opening = ConsumeRewards(player, slotIndex);
        yield return opening.WaitFinishedProcess();
        Close(opening.isFailed ? null : opening.result);
    }

    internal static IAsyncOperation<IAppliedGood> ConsumeRewards(IPlayer player, int slotIndex) => player.firstLootBoxOpenTutorialModel.isFinished
        ? player.slotLootBoxesController.ConsumeRewards(slotIndex)
        : player.firstLootBoxOpenTutorialController.ConsumeRewards(slotIndex);

    private void RefreshIfChanged(SlotLootBoxMenu menu)
    {
        if (player.slotLootBoxesModel.IsSlotEmpty(slotIndex))
            closed.CancelRequest();
        else if (player.HasChangedSince(ref _shownRevision) || _couldShowAd != canShowAd)
            menu.Refresh(GetState());
        _couldShowAd = canShowAd;
    }
}

public sealed class SlotLootBoxScenario(LobbyMainFlowScenariosContext context, int slotIndex, Sender? analytics = null)
    : BaseSlotLootBoxScenario(context, slotIndex, analytics)
{
    public IEnumerator Process()
    {
        var counters = new ShopCounters(lobby);
        return Run<SlotLootBoxMenu, SlotLootBoxMenu.Context>(CreateMenuContext(), menu => LifeCycleProcess(menu, new Builder()
            .AddShopCounters(counters)
            .AddLeaguePerks(lobby, menu.leagueLootBoxPerksWidget)
            .AddClosing(menu, closed.CancelRequest)
            .AddAction(menu.startUnlockingClickRegistrator, UnlockingProcess)
            .AddAction(menu.openNowClickRegistrator, OpenNowProcess)
            .AddAction(menu.openClickRegistrator, OpenProcess)
            .AddAction(menu.skipTimeByAdsClickRegistrator, SkipTimeByAdsProcess)), counters);
    }

    private IEnumerator SkipTimeByAdsProcess()
    {
        if (!canShowAd)
            yield break;
        var ad = new ScenarioResult<RewardedAdScenario.BaseResult>();
        yield return new RewardedAdScenario(lobby).Process(ad, player.slotLootBoxesAdsTimeSkipperModel.adsTimeSkipPlacementId);
        if (ad.GetValue() is RewardedAdScenario.SuccessResult)
            yield return player.slotLootBoxesAdsTimeSkipperController.SkipCurrentSlotUnlockTimeByAds().WaitFinishedProcess();
    }
}

/// <summary>A box for which no slot was free: it is opened for gems at once, or given up.</summary>
public sealed class OverflowSlotLootBoxScenario(LobbyMainFlowScenariosContext context) : WonBoxScenario(context)
{
    public IEnumerator Process()
    {
        var (model, viewModel) = (player.slotLootBoxesModel, scenarios.slotLootBoxesViewModel);
        var time = model.GetOverflowRewardUnlockTimeLength();
        return Run<OverflowSlotLootBoxMenu, OverflowSlotLootBoxMenu.Context>(
            new(viewModel.GetWonLootBox(model.GetOverflowRewardPresetKey(), model.GetOverflowLootBoxClientGood()), viewModel.GetOpenNowPriceText(time)),
            menu => LifeCycleProcess(menu, scenarios.slotLootBoxesDataModel.GetOpenNowPrice(time)));
    }

    private IEnumerator LifeCycleProcess(OverflowSlotLootBoxMenu menu, long price)
    {
        var toolTip = lobby.toolTipsManager.ShowText(menu.toolTipSetup);
        yield return new Builder().AddLeaguePerks(lobby, menu.leagueLootBoxPerksWidget)
            .AddAction(menu.closeClickRegistrator, RefuseRewardProcess)
            .AddAction(menu.openNowClickRegistrator, () => OpenForGemsProcess(
                () => player.slotLootBoxesAccelerationHardBuyer.Buy(new IAccelerationHardBuyer.OverflowContext()), price))
            .Build().LoopProcess(closed);
        lobby.toolTipsManager.HideIfShown(toolTip);
    }

    private IEnumerator RefuseRewardProcess()
    {
        yield return player.slotLootBoxesController.RefuseOverflowRewards().WaitFinishedProcess();
        Close(null);
    }
}
