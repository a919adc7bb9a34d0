using System.Collections;
using Client.Scenarios.Ads;
using Client.Ui.AppliedGoods;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.AppliedGoods;

/// <summary>All that was granted in one row. It waits for a click even when the rest was skipped.</summary>
internal sealed class AppliedGoodsSummaryScenario(Reveal reveal)
{
    private readonly LobbyMainFlowScenariosContext _lobby = reveal.lobby;
    private readonly AppliedGoodsMenu _menu = reveal.menu;
    private readonly CancellationToken _closed = new();

    private ExtraCueForAdAppliedGoodWidget extraCue => _menu.extraCueForAdAppliedGoodWidget;

    public IEnumerator Process(IAppliedGood[] preparedGoods)
    {
        var adIsAvailable = _lobby.player.lootBoxExtraSlotModel.isActive && _lobby.globalContext.adMerraService.rewardedAdUnit.model.canShow;
        yield return adIsAvailable ? _menu.ShowBackgroundPanelSummaryAnimation(reveal.skipAll).WaitFinishedProcess() : RejectExtraCueProcess();
        yield return _menu.ShowSummary(_lobby.scenariosContext.goodsViewModel.GetViews(preparedGoods), reveal.skipAll).WaitFinishedProcess();
        if (adIsAvailable)
        {
            yield return _menu.ShowExtraGoodForAdAnimation(new CancellationToken()).WaitFinishedProcess();
            extraCue.EnableAdButtons();
        }

        var isHintDue = Reveal.StartHintDelay(_lobby);
        yield return new Builder()
            .AddAction(extraCue.adButtonClickRegistrator, AdProcess)
            .AddAction(extraCue.cardClickRegistrator, AdProcess)
            .AddAction(_menu.goNextClickRegistrator, _closed.CancelRequest)
            .Build().LoopProcess(_closed, () =>
            {
                if (isHintDue())
                    _menu.ShowTapToCloseHint();
            });
        yield return RejectExtraCueProcess();
        _menu.HideHints();
    }

    /// <summary>After an ad that has failed the offer stands.</summary>
    private IEnumerator AdProcess()
    {
        var ad = new ScenarioResult<RewardedAdScenario.BaseResult>();
        yield return new RewardedAdScenario(_lobby).Process(ad, _lobby.player.lootBoxExtraSlotModel.placementId);
        if (ad.GetValue() is not RewardedAdScenario.SuccessResult)
            yield break;
        extraCue.DisableAdButtons();
        var applying = _lobby.player.lootBoxExtraSlotController.Apply();
        yield return applying.WaitFinishedProcess();
        extraCue.HideAdButton();
        if (!applying.isFailed)
            yield return extraCue.ShowRevealAnimation(_lobby.scenariosContext.goodsViewModel.GetView(applying.result), new CancellationToken()).WaitFinishedProcess();
    }

    private IEnumerator RejectExtraCueProcess()
    {
        if (_lobby.player.lootBoxExtraSlotModel.isActive)
            yield return _lobby.player.lootBoxExtraSlotController.Reject().WaitFinishedProcess();
    }
}
