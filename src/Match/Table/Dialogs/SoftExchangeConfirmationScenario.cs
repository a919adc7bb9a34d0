using System.Collections;
using Common.CancellationToken;
using Common.Core.Pool8.UI;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;
using CurrencyExchange = Common.Core.Components.CurrencyExchange;
using HardCurrency = Common.Core.Components.HardCurrency;
using SoftCurrency = Common.Core.Components.SoftCurrency;

namespace Client.Core.Dialogs;

/// <summary>Asks whether gems shall make up for missing chips. It changes no balance itself.</summary>
public sealed class SoftExchangeConfirmationScenario(IMenuManager menuManager, SoftCurrency.IModel softCurrency,
    HardCurrency.IModel hardCurrency, CurrencyExchange.IModel currencyExchange)
{
    public enum Result
    {
        Accepted = 0,
        Rejected = 1,
    }

    /// <param name="cancellationToken">Cancelled, it counts as rejected.</param>
    public IEnumerator Process(long softPrice, ScenarioResult<Result> result, ICancellationToken cancellationToken)
    {
        var lacking = softPrice - softCurrency.amount;
        var hardPrice = currencyExchange.GetHardPrice(lacking);
        var context = new SoftExchangeMenu.Context
        {
            softLackingAmount = lacking,
            hardPriceAmount = hardPrice,
            haveEnoughHard = hardCurrency.amount >= hardPrice,
        };
        return menuManager.Run<SoftExchangeMenu, SoftExchangeMenu.Context>(
            context, menu => LifeCycle(menu, context.haveEnoughHard, result, new CancellationToken(cancellationToken)), waitsForHiding: false);
    }

    private static IEnumerator LifeCycle(SoftExchangeMenu menu, bool haveEnoughHard, ScenarioResult<Result> result, CancellationToken closed)
    {
        var answer = Result.Rejected;
        var actions = new Builder().AddClosing(menu, closed.CancelRequest);
        if (haveEnoughHard)
            actions.AddAction(menu.purchaseClickRegistrator, Accept);
        yield return actions.Build().LoopProcess(closed);
        result.SetResult(answer);

        void Accept()
        {
            answer = Result.Accepted;
            closed.CancelRequest();
        }
    }
}
