using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.IapBuy;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Shop.Currency.Hard.Purchase;

/// <summary>Buys a pack of gems for real money.</summary>
public sealed class HardCurrencyPurchaseScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <param name="showGood">Otherwise the gems arrive without a reveal.</param>
    public IEnumerator Process(int itemIndex, string analyticsSource, ScenarioResult<BaseResult> result, bool showGood)
    {
        var purchase = new IapCurrencyBuyScenario(lobby);
        var paid = new ScenarioResult<ResultType>();
        yield return purchase.Process(lobby.player.hardCurrencyBuyerModel.items[itemIndex].price.iapKey, analyticsSource, paid);

        var apply = new HardCurrencyApplyScenario(lobby);
        if (paid.GetValue() == ResultType.Success)
            yield return apply.Process(itemIndex, purchase.clientActionId, showGood);
        else if (paid.GetValue() == ResultType.AlreadyExist)
            yield return new HardCurrencyDeferredIapProcessedScenario(lobby).Process(itemIndex);
        result.SetResult(apply.isApplied ? new SuccessResult() : new CancelResult());
    }

    public abstract record BaseResult;

    public sealed record SuccessResult : BaseResult;

    public sealed record CancelResult : BaseResult;
}

/// <summary>Turns the key of a paid pack into its gems. If that fails the key stays, and the lobby tries again.</summary>
public sealed class HardCurrencyApplyScenario(LobbyMainFlowScenariosContext lobby)
{
    public bool isApplied { get; private set; }

    public IEnumerator Process(int itemIndex, string? clientActionId, bool showGood = true)
    {
        var applying = lobby.player.hardCurrencyBuyerController.ApplyGood(itemIndex, clientActionId);
        yield return showGood ? new AwaitAndApplyGoodScenario(lobby).Process(applying) : applying.WaitFinishedProcess();
        isApplied = !applying.isFailed;
        if (isApplied)
            lobby.player.hardCurrencyBuyerModel.SetSlotUsed(itemIndex);
    }
}

public sealed class HardCurrencyDeferredIapProcessedScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(int slotIndex) =>
        new DeferredIapProcessedScenario(lobby).Process(() => new HardCurrencyApplyScenario(lobby).Process(slotIndex, clientActionId: null));
}
