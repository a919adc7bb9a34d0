using System.Collections;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Offers;
using Client.Ui.Views.Goods;
using Common.CancellationToken;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Shop.Offers.Info;

/// <summary>Shows what an offer holds and on what terms.</summary>
public sealed class GoodsInfoScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly CancellationToken _closed = new();
    private IToolTipHandler? _toolTipHandler;

    /// <param name="result">A caller whose offer has ended closes the dialog by setting it.</param>
    public IEnumerator Process(Context context, ScenarioResult<IResult> result)
    {
        var texts = lobby.scenariosContext.localizationModel;
        var menuContext = new GoodsInfoMenu.Context(
            texts.GetText(context.titleLocalizationKey),
            new(texts.GetText(context.goodsDescription.titleLocalizationKey), context.goodsDescription.views),
            context.rulesDescription is { } rules ? new(rules.titleLocalizationKey is { } title ? texts.GetText(title) : "", rules.text) : null);
        return lobby.RunDialog<GoodsInfoMenu, GoodsInfoMenu.Context>(menuContext, menu => LifeCycleProcess(menu, result));
    }

    private IEnumerator LifeCycleProcess(GoodsInfoMenu menu, ScenarioResult<IResult> result)
    {
        var appearing = menu.ShowSummary(_closed);
        var builder = new Builder()
            .AddAction(new PredicateCondition(() => result.hasResult), _closed.CancelRequest)
            .AddClosing(menu, _closed.CancelRequest);
        foreach (var card in menu.containers)
        {
            builder.AddAction(card.toolTipcClickRegistrator, () =>
            {
                _toolTipHandler = lobby.toolTipsManager.ShowGood(card.toolTip, card.goodView);
            });
        }
        yield return builder.Build().LoopProcess(_closed);
        yield return appearing.WaitFinishedProcess();
        lobby.toolTipsManager.HideIfShown(_toolTipHandler);
        if (!result.hasResult)
            result.SetResult(new ClosedResult());
    }

    public interface IResult;

    public sealed record ClosedResult : IResult;

    public sealed record Context(string titleLocalizationKey, Context.GoodsDescription goodsDescription, Context.RulesDescription? rulesDescription)
    {
        public sealed record GoodsDescription(string titleLocalizationKey, BaseGoodView[] views);

        /// <param name="text">In the player's language already.</param>
        public sealed record RulesDescription(string? titleLocalizationKey, string text);
    }
}
