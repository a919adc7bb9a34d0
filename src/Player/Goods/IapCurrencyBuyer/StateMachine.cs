/*
 * Runs the shop as one coroutine, Process, that first initializes the store and then loops for as
 * long as initialization succeeded. Buy only records a request; the loop picks it up,
 * ProcessByStore takes the payment, and the paid item then comes back from the store as pending.
 * ProcessByGameServer hands that item to Registration and finishes the matching request. The step
 * and the single open request are the shared state: the step tells outsiders whether the shop is
 * busy, and the request lives from Buy until Finish.
 */
using System.Collections;
using Client.Services.IapStore;
using Common.GameplayProtocols.Player.IapCurrencyBuyer;
using Quarn;
using QuarnMobile.Platform.Client;

namespace Client.Player.IapCurrencyBuyer;

using ResultType = PurchaseRequest.ResultType;

/// <summary>
/// Carries one purchase at a time through the store and then to the server. What the store still holds goes first,
/// so a purchase that was paid in an earlier run, or after its flow gave up, is credited all the same.
/// </summary>
internal sealed class StateMachine(IIapStore store, IModel model, Timer.IModel timer, IPausableTimer pausableTimer, Registration registration)
    : IEvents
{
    /// <summary>
    /// Counts only time that isn't paused, as measured by pausableTimer.
    /// </summary>
    private static readonly TimeSpan _storeTimeout = TimeSpan.FromSeconds(3);

    private Step _step = Step.UninitializedState;
    /// <summary>
    /// The one open request: set by Buy, cleared by Finish, and null when nobody waits for a
    /// purchase.
    /// </summary>
    private BuyRequest? _buyRequest;

    public event Action? onInitializationFinished;
    public event OnIapProcessingFailed? onIapProcessingByGameServerFailed;

    private enum Step
    {
        UninitializedState,
        InitializationState,
        InitializationFailedState,
        ReadyState,
        ProcessingByStoreState,
        ProcessingByGameServerState,
    }

    /// <summary>
    /// Both processing steps fall to the last arm and read as Busy, as would any step added without
    /// an arm of its own.
    /// </summary>
    public State state => _step switch
    {
        Step.UninitializedState or Step.InitializationState => State.Uninitialized,
        Step.InitializationFailedState => State.InitializationFailed,
        Step.ReadyState => State.Ready,
        _ => State.Busy,
    };

    public IAsyncOperation Buy(string iapKey)
    {
        if (_step != Step.ReadyState)
            throw new Exception("inAppPurchase registration is not ready") { Data = { ["CurrentState"] = $"{_step}", ["RequiredState"] = $"{Step.ReadyState}" } };
        // Needed besides the step check: the step stays ReadyState between Buy and the loop's next
        // pass, and again between a paid purchase and its appearance as a pending item.
        if (_buyRequest != null)
            throw new Exception("Repository is busy with another buy request");
        _buyRequest = new BuyRequest(iapKey);
        return _buyRequest.operation;
    }

    /// <summary>
    /// Must run as a process for Buy to get anywhere. It ends by itself only if the store fails to
    /// initialize.
    /// </summary>
    public IEnumerator Process(Dictionary<string, ServerContext.Iap> iaps)
    {
        _step = Step.InitializationState;
        store.Initialize([.. iaps.Select(iap => new PurchaseStoreConsumableItem(iap.Key, iap.Value.appStoreId, iap.Value.googlePlayId))]);
        while (store.initializationResult == null)
            yield return null;
        _step = store.initializationResult is InitializationResultSuccess ? Step.ReadyState : Step.InitializationFailedState;
        // Raised after success and failure alike, with the step already set, so handlers can tell
        // them apart by the state.
        onInitializationFinished?.Invoke();

        while (_step == Step.ReadyState)
        {
            // One item per pass. The current time is passed so that purchases held back for a
            // later try can become due again.
            if (store.GetFirstPendingIapForConfirmation(timer.utcNow) is { } pendingItem)
                yield return ProcessByGameServer(pendingItem);
            else if (_buyRequest is { processedByStore: false })
                yield return ProcessByStore(_buyRequest);
            else
                yield return null;
            // The processing steps leave their own step behind. Without this reset the loop would
            // end after one purchase.
            _step = Step.ReadyState;
        }
    }

    /// <summary>After a success the request stays, until its purchase turns up among those that the store holds.</summary>
    private IEnumerator ProcessByStore(BuyRequest request)
    {
        _step = Step.ProcessingByStoreState;
        // Set before the store is asked, so it means that the store's turn has begun, not that
        // payment succeeded.
        request.processedByStore = true;
        if (FindObstacle(request.iapKey) is { } obstacle)
        {
            Finish(request, obstacle);
            yield break;
        }
        var purchase = store.Purchase(request.iapKey);
        // Ends on an answer or on the timeout. After a timeout the result is still Undefined,
        // which becomes DelayingByStoreException; if the payment comes through later, the loop
        // credits it with no request attached.
        yield return pausableTimer.CreateWaitWhileWithNonPausedTimeout(() => purchase.resultType == ResultType.Undefined, _storeTimeout);
        if (purchase.resultType != ResultType.Success)
            Finish(request, ToException(purchase.resultType));
    }

    private IEnumerator ProcessByGameServer(PurchasePendingItem pendingItem)
    {
        _step = Step.ProcessingByGameServerState;
        // Matches only a request that has had its turn at the store. If a is left from an earlier
        // run while the player asks for b, a is credited, request is null, and b stays open for a
        // later pass.
        var request = _buyRequest is { processedByStore: true } && _buyRequest.iapKey == pendingItem.id ? _buyRequest : null;
        var refusal = new AsyncResult<Exception?>();
        yield return registration.Process(pendingItem, refusal);
        // The waiting caller gets the outcome first; the event then reports a refusal to everyone
        // else, with or without a caller.
        if (request != null)
            Finish(request, refusal.Get());
        if (refusal.Get() is { } exception)
            onIapProcessingByGameServerFailed?.Invoke(pendingItem.id, request?.iapKey, exception);
    }

    private Exception? FindObstacle(string iapKey)
    {
        if (!store.HasIap(iapKey))
            return new IapKeyUnavailableException();
        // The key itself is checked along with its group. If a and b are linked and b is still
        // with the store, buying a is refused before any payment starts.
        var isWaiting = model.GetLinkedIapKeysExceptTargetKey(iapKey).Prepend(iapKey).Any(store.IsIapPurchaseRequested);
        return isWaiting ? new PreviousRequestWaitToBeProcessedException() : null;
    }

    /// <summary>
    /// Settles the operation that Buy returned and frees the place for the next request. Every path
    /// that ends a request must come through here, or Buy would go on throwing.
    /// </summary>
    private void Finish(BuyRequest request, Exception? exception)
    {
        if (exception == null)
            request.operation.SetFinished();
        else
            request.operation.SetException(exception);
        _buyRequest = null;
    }

    /// <summary>
    /// Only for results other than Success, which has no arm and would throw. Undefined counts as a
    /// delay, since a missing answer doesn't mean that nothing was paid.
    /// </summary>
    private static Exception ToException(ResultType failure) => failure switch
    {
        ResultType.Undefined or ResultType.ErrorDelayingByStore => new DelayingByStoreException(),
        ResultType.ErrorPurchasingUnavailable => new PurchasingUnavailableException(),
        ResultType.ErrorPreviousRequestWaitToBeProcessed => new PreviousRequestWaitToBeProcessedException(),
        ResultType.ErrorUserCancelled => new UserCancelledException(),
        ResultType.ErrorPaymentDeclined => new PaymentDeclinedException(),
        ResultType.ErrorProductUnavailable => new IapKeyUnavailableException(),
        ResultType.ErrorOther => new OtherErrorException(),
        _ => throw new ArgumentOutOfRangeException(nameof(failure), failure, null),
    };

    /// <summary>
    /// Joins the key to the operation that the caller of Buy waits on, so the result can be
    /// delivered passes later.
    /// </summary>
    private sealed class BuyRequest(string iapKey)
    {
        public string iapKey { get; } = iapKey;
        public AsyncOperation operation { get; } = new();
        public bool processedByStore { get; set; }
    }
}
