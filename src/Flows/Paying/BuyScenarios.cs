using System.Collections;
using Client.Scenarios.Exchange.HardBuy;
using Client.Ui.Exchange;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Exchange;

/// <summary>Checks the balance, talks to the player when it is short, and only then calls the buyer, which sends the request.</summary>
public abstract class BuyScenario(LobbyMainFlowScenariosContext lobby)
{
    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;

    public IEnumerator Process(Func<IAsyncOperation> buyer, ScenarioResult<Result> result, long price) => Buy(buyer, price, purchase => result.SetResult(
        purchase == null ? Result.Cancel() : purchase.isFailed ? Result.Fail(purchase.exception!) : Result.Success()));

    public IEnumerator Process<T>(Func<IAsyncOperation<T>> buyer, ScenarioResult<Result<T>> result, long price) => Buy(buyer, price, purchase => result.SetResult(
        purchase == null ? Result<T>.Cancel() : purchase.isFailed ? Result<T>.Fail(purchase.exception!) : Result<T>.Success(purchase.result)));

    /// <summary>How much the player lacks for a price; nothing or less when it can be paid.</summary>
    protected abstract long GetLack(long price);

    /// <param name="isAccepted">Whether the purchase goes ahead although the balance is short.</param>
    protected abstract IEnumerator ProposeSupply(long price, ScenarioResult<bool> isAccepted);

    /// <param name="finish">Gets the finished request, or none when the player backed out.</param>
    private IEnumerator Buy<TOperation>(Func<TOperation> buyer, long price, Action<TOperation?> finish) where TOperation : class, IAsyncOperation
    {
        if (GetLack(price) > 0)
        {
            var isAccepted = new ScenarioResult<bool>();
            yield return ProposeSupply(price, isAccepted);
            if (!isAccepted.GetValue())
            {
                finish(null);
                yield break;
            }
        }
        lobby.PlaySound(sounds => sounds.buttonCurrencyPurchaseSoundName);
        var purchase = buyer();
        yield return purchase.WaitFinishedProcess();
        finish(purchase);
    }
}

/// <summary>Pays in chips. What is lacking can be made up in gems, which the server charges with the same request.</summary>
public sealed class SoftBuyScenario(LobbyMainFlowScenariosContext lobby) : BuyScenario(lobby)
{
    protected override long GetLack(long price) => price - lobby.player.softCurrencyModel.amount;

    protected override IEnumerator ProposeSupply(long price, ScenarioResult<bool> isAccepted)
    {
        var lack = GetLack(price);
        return new SupplyPropositionScenario<SoftExchangeMenu>(lobby)
            .Process(lack, lobby.scenariosContext.currencyDataModel.CalculateExchangePrice(lack), isAccepted);
    }
}

/// <summary>Pays in an assistant's energy tokens, and for those that are lacking in gems.</summary>
public sealed class AssistantsEnergyTokensBuyScenario(LobbyMainFlowScenariosContext lobby, int tokensAmount, long oneTokenHardPrice) : BuyScenario(lobby)
{
    protected override long GetLack(long price) => price - tokensAmount;

    protected override IEnumerator ProposeSupply(long price, ScenarioResult<bool> isAccepted) =>
        new SupplyPropositionScenario<AssistantsEnergyTokensExchangeMenu>(lobby).Process(GetLack(price), GetLack(price) * oneTokenHardPrice, isAccepted);
}

/// <summary>Pays in gems. Gems that were bought on the way are not spent unasked: the player presses the button again.</summary>
public sealed class HardBuyScenario(LobbyMainFlowScenariosContext lobby) : BuyScenario(lobby)
{
    protected override long GetLack(long price) => price - lobby.player.hardCurrencyModel.amount;

    protected override IEnumerator ProposeSupply(long price, ScenarioResult<bool> isAccepted)
    {
        yield return new PurchaseLackingHardCurrencyScenario(lobby).Process(price);
        isAccepted.SetResult(false);
    }
}
