using System.Collections;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pve.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>Offers more attempts. Whoever declines although there are gems enough is asked once more.</summary>
internal sealed class OutOfAttemptsScenario(CoreScenarioContext context)
{
    private readonly PveMatch _match = context.match;

    private bool canPay => _match.CanPay(_match.context.buyAttemptsConfig.price);

    public IEnumerator Process()
    {
        yield return Offer<OutOfAttemptsMenu>();
        if (_match.components.leftAttemptsCounter.leftCount < 1 && canPay)
            yield return Offer<LoseApproveMenu>();
        _match.components.outOfAttemptsToShow = false;
    }

    private IEnumerator Offer<T>() where T : AttemptsOfferMenu
    {
        var (offer, closed) = (_match.context.buyAttemptsConfig, new CancellationToken());
        return context.coreOverlayMenuManager.Run<T, AttemptsOfferMenu.Context>(
            new(offer.price, offer.purchaseAmount, context.views.GetTotalLikes(), _match.context.difficulty, _match.components.hardCurrency.amount),
            menu => new Builder()
                .AddAction(menu.closeClickRegistrator, closed.CancelRequest)
                .AddAction(menu.addAttemptsClickRegistrator, AddAttempts)
                .Build().LoopProcess(closed));

        void AddAttempts()
        {
            if (!canPay)
                return;
            _match.BuyAttempts();
            closed.CancelRequest();
        }
    }
}
