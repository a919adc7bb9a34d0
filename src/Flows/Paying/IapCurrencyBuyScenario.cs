using System.Collections;
using Client.Player.IapCurrencyBuyer;
using Client.Ui.Error;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.IapBuy;

using ErrorType = IapCurrencyBuyErrorMenu.Context.ErrorType;

public enum ResultType
{
    Error = 0,
    Success = 1,

    /// <summary>The product was paid earlier and its key is still held.</summary>
    AlreadyExist = 2,
}

/// <summary>Buys a product for real money. That gives its key; the caller spends it on the goods with a request of its own.</summary>
public sealed class IapCurrencyBuyScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly IModel _buyer = lobby.player.iapCurrencyBuyerModel;

    /// <summary>Ties the click to the request that spends the key.</summary>
    public string clientActionId { get; } = QuarnMobile.Guid.Guid.Generate();

    /// <summary>A whole sale. Of a product that was paid earlier the player is told first.</summary>
    /// <param name="apply">Spends the key, and is given the id of the click that bought it: none if it was paid earlier.</param>
    public IEnumerator Process(string iapKey, string source, Func<string?, IEnumerator> apply)
    {
        var paid = new ScenarioResult<ResultType>();
        yield return Process(iapKey, source, paid);
        if (paid.GetValue() == ResultType.Success)
            yield return apply(clientActionId);
        else if (paid.GetValue() == ResultType.AlreadyExist)
            yield return new DeferredIapProcessedScenario(lobby).Process(() => apply(null));
    }

    /// <param name="source">The screen, as analytics names it.</param>
    public IEnumerator Process(string iapKey, string source, ScenarioResult<ResultType> iapBuyResult)
    {
        var globalContext = lobby.globalContext;
        globalContext.analyticsSender.SendEvent(
            new PurchaseClickEvent(globalContext.clientBaseParameters) { clientActionId = clientActionId, purchaseKey = iapKey, source = source });

        var heldKeys = lobby.player.iapCurrencyModel.iapKeys;
        if (heldKeys.Contains(iapKey))
            iapBuyResult.SetResult(ResultType.AlreadyExist);
        else if (_buyer.GetLinkedIapKeysExceptTargetKey(iapKey).Any(heldKeys.Contains))
            yield return Fail(new IapKeyUnavailableException(), iapBuyResult);
        else if (_buyer.GetState() is State.Uninitialized or State.InitializationFailed)
            iapBuyResult.SetResult(ResultType.Error);
        else
            yield return Buy(iapKey, iapBuyResult);
    }

    private IEnumerator Buy(string iapKey, ScenarioResult<ResultType> result)
    {
        while (_buyer.GetState() != State.Ready)
            yield return null;
        var purchase = lobby.player.iapCurrencyBuyerController.Buy(iapKey);
        yield return purchase.WaitFinishedProcess();
        if (purchase.isFailed)
            yield return Fail(purchase.exception!, result);
        else
            result.SetResult(ResultType.Success);
    }

    private IEnumerator Fail(Exception exception, ScenarioResult<ResultType> result)
    {
        // the store has had its own word with the player about these
        if (exception is not (PurchasingUnavailableException or UserCancelledException or PaymentDeclinedException))
            yield return new IapCurrencyBuyErrorShowMenuScenario(lobby).Process(exception);
        result.SetResult(ResultType.Error);
    }
}

/// <summary>Says why a purchase failed, be it the one just tried or one that the store handed in later.</summary>
public sealed class IapCurrencyBuyErrorShowMenuScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(Exception exception) =>
        lobby.RunDialog<IapCurrencyBuyErrorMenu, IapCurrencyBuyErrorMenu.Context>(new() { errorType = GetErrorType(exception) }, menu => new Builder()
            .AddAction(menu.supportClickRegistrator, lobby.globalContext.supporticoPresenter.ShowRequestListGeneral)
            .LoopUntil(menu.confirmClickRegistrator));

    private static ErrorType GetErrorType(Exception exception) => exception switch
    {
        PreviousRequestWaitToBeProcessedException => ErrorType.PreviousRequestWaitToBeProcessed,
        DelayingByStoreException or WillBeProcessedLaterException => ErrorType.WillBeProcessedLater,
        ProcessedByAnotherPlayerException => ErrorType.ProcessedByAnotherPlayer,
        ProcessingFailedException => ErrorType.ProcessingFailed,
        IapKeyUnavailableException => ErrorType.ProductUnavailable,
        OtherErrorException => ErrorType.Other,
        _ => throw new ArgumentOutOfRangeException(nameof(exception), exception, null),
    };
}

/// <summary>For every product that was paid outside its own flow: says so, before its key is spent.</summary>
public sealed class DeferredIapProcessedScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <param name="apply">Runs once the player has read it.</param>
    public IEnumerator Process(Func<IEnumerator> apply) =>
        // or the top panel would flash up while the server answers
        lobby.RunWithoutTopPanel(ConfirmAndApply(apply));

    private IEnumerator ConfirmAndApply(Func<IEnumerator> apply)
    {
        yield return lobby.RunDialog<DeferredIapProcessedMenu>(menu => menu.confirmClickRegistrator.WaitProcess());
        yield return apply();
    }
}
