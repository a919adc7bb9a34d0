using System.Collections;
using Client.Scenarios.AppliedGoods;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation;

namespace Client.Scenarios.Exchange;

/// <summary>Buys a good for gems and reveals it, with the notifications held back meanwhile.</summary>
public sealed class HardSaleScenario(LobbyMainFlowScenariosContext lobby)
{
    public bool reveals { get; init; } = true;
    public bool isBought { get; private set; }

    public IEnumerator Process<T>(Func<IAsyncOperation<T>> buyer, long price) where T : IAppliedGood => lobby.RunWithoutNotifications(BuyProcess(buyer, price));

    private IEnumerator BuyProcess<T>(Func<IAsyncOperation<T>> buyer, long price) where T : IAppliedGood
    {
        var purchase = new ScenarioResult<Result<T>>();
        yield return new HardBuyScenario(lobby).Process(buyer, purchase, price);
        isBought = purchase.GetValue().isSuccess;
        if (isBought && reveals)
            yield return new AppliedGoodsScenario(lobby).Process(purchase.GetValue().result);
    }
}
