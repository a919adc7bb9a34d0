using System.Collections;
using Client.Ui.AppliedGoods;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Goods;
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

    public IEnumerator Process(IAppliedGood[] preparedGoods)
    {
        yield return _menu.ShowSummary(_lobby.scenariosContext.goodsViewModel.GetViews(preparedGoods), reveal.skipAll).WaitFinishedProcess();

        var isHintDue = Reveal.StartHintDelay(_lobby);
        yield return new Builder().AddAction(_menu.goNextClickRegistrator, _closed.CancelRequest).Build().LoopProcess(_closed, () =>
        {
            if (isHintDue())
                _menu.ShowTapToCloseHint();
        });
        _menu.HideHints();
    }
}
