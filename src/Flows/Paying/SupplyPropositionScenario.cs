/*
 * Offers gems for a shortage and hands the answer back through isAccepted. A purchase click runs
 * Accept, which agrees if the balance covers the price and otherwise opens the gem packs; the loop
 * keeps the dialog open until _closed is cancelled.
 */
using System.Collections;
using Client.Scenarios.Exchange.HardBuy;
using Client.Ui.Exchange;
using Common.CancellationToken;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Exchange;

/// <summary>Asks whether gems may make up for what is lacking. It buys nothing itself.</summary>
public sealed class SupplyPropositionScenario<TMenu>(LobbyMainFlowScenariosContext lobby) where TMenu : BaseExchangeMenu
{
    private readonly CancellationToken _closed = new();
    /// <summary>
    /// Stays false if the player closes the dialog, which counts as a refusal.
    /// </summary>
    private bool _isAccepted;

    public IEnumerator Process(long lack, long hardPrice, ScenarioResult<bool> isAccepted)
    {
        yield return lobby.RunDialog<TMenu, BaseExchangeMenu.Context>(new(lack, hardPrice), menu => new Builder()
            .AddClosing(menu, _closed.CancelRequest)
            .AddAction(menu.purchaseClickRegistrator, () => Accept(hardPrice))
            .Build().LoopProcess(_closed));
        isAccepted.SetResult(_isAccepted);
    }

    private IEnumerator Accept(long hardPrice)
    {
        // At a price of 100, a player with 60 gems is sent to the packs; the dialog stays open
        // behind them, and the next click checks the balance again.
        _isAccepted = lobby.player.hardCurrencyModel.amount >= hardPrice;
        if (_isAccepted)
            _closed.CancelRequest();
        else
            yield return new PurchaseLackingHardCurrencyScenario(lobby).Process(hardPrice);
    }
}
