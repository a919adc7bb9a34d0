/*
 * Keeps the state of purchases that the drivers for a real and a test store share. A driver's
 * Purchase goes through StartRequest, which asks the store; the store's answer comes back through
 * OnCompleted or OnAnswered and settles the request that the caller holds. A completed item then
 * waits among the pending ones until the driver's ConfirmPendingPurchase removes it.
 */
using QuarnMobile.PlatformOrvex;
using static Quarn.PurchaseRequest;

namespace Quarn;

/// <summary>
/// The way to a store, for as long as the engine runs. One purchase runs at a time; a completed one is kept until the game
/// confirms it, which it does when the server has credited it. No receipt is checked here.
/// </summary>
public abstract class PurchasesManager
{
    /// <summary>
    /// By item id, in the order of completion. An item delivered again replaces the old one in its
    /// place, and its suppression is gone with it.
    /// </summary>
    private readonly OrderedDictionary<string, PurchasePendingItem> _pendingItems = [];
    private readonly HashSet<string> _deferredProductsIds = [];
    private PurchaseRequest? _currentPurchaseRequest;

    public static PurchasesManager? instance => PerEngine<PurchasesManager>.instance;

    /// <summary>None until the store has answered.</summary>
    public IInitializationResult? initializationResult { get; protected set; }

    public static PurchasesManager CreateReal(IPurchasing purchasing, PurchaseStoreItem[] storeItems) =>
        Create(() => new RealPurchasesManagerDriver(purchasing, storeItems));

    public static PurchasesManager CreateTest(Preferences preferences, TimeSpan storeResponseDelay, TimeSpan deferredDelay) =>
        Create(() => new TestPurchasesManagerDriver(preferences, storeResponseDelay, deferredDelay));

    public abstract PurchaseRequest Purchase(string itemId);
    public abstract void ConfirmPendingPurchase(string itemId);
    public abstract bool HasItem(string itemId);
    public abstract string GetFormattedPriceForItem(string itemId);
    public abstract string GetCurrencyCodeForItem(string itemId);
    public abstract float GetPriceValueForItem(string itemId);

    public virtual void SuppressPendingPurchaseForConfirmation(string itemId, DateTime finishUtc) =>
        (FindPendingItem(itemId) ?? throw new Exception("Can't suppress non pending item")).suppression = new(finishUtc);

    /// <summary>
    /// A suppressed item is passed over, so it doesn't hold up those behind it. With a finish at
    /// 10:00 it is offered again from 10:00 on, that moment included.
    /// </summary>
    public virtual PurchasePendingItem? GetFirstPendingItemForConfirmation(DateTime utcNow) =>
        _pendingItems.Values.FirstOrDefault(item => item.suppression == null || item.suppression.finishUtc <= utcNow);

    public bool IsItemPurchaseRequested(string itemId) =>
        _currentPurchaseRequest?.productId == itemId || _pendingItems.ContainsKey(itemId) || _deferredProductsIds.Contains(itemId);

    protected PurchasePendingItem? FindPendingItem(string itemId) => _pendingItems.GetValueOrDefault(itemId);

    protected bool RemovePendingItem(string itemId) => _pendingItems.Remove(itemId);

    /// <summary>
    /// A refusal is no exception but a request that already has its error. It is never made the
    /// current one, so no later answer changes it.
    /// </summary>
    protected PurchaseRequest StartRequest(string itemId, Action askStore, bool isWaiting = false)
    {
        var request = new PurchaseRequest(itemId);
        if (isWaiting || _currentPurchaseRequest != null || _pendingItems.ContainsKey(itemId))
        {
            request.resultType = ResultType.ErrorPreviousRequestWaitToBeProcessed;
            return request;
        }
        // Set before the store is asked, since the store may answer within the call. OnAnswered
        // then finds the request, and the caller gets it back already settled.
        _currentPurchaseRequest = request;
        askStore();
        return request;
    }

    protected void OnCompleted(PurchasePendingItem item)
    {
        // Stored before the request is cleared, so the item counts as requested without a gap.
        _pendingItems[item.id] = item;
        OnAnswered(item.id, ResultType.Success);
    }

    /// <summary>The answer may be for an earlier request, even one of an earlier run.</summary>
    protected void OnAnswered(string itemId, ResultType result)
    {
        // Only a delay marks the item as deferred; success or a failure ends that state.
        if (result == ResultType.ErrorDelayingByStore)
            _deferredProductsIds.Add(itemId);
        else
            _deferredProductsIds.Remove(itemId);
        // An answer for another item leaves the current request running.
        if (_currentPurchaseRequest?.productId != itemId)
            return;
        _currentPurchaseRequest.resultType = result;
        _currentPurchaseRequest = null;
    }

    protected static Exception ItemException(string message, string itemId) => new(message) { Data = { ["ItemId"] = itemId } };

    private static PurchasesManager Create(Func<PurchasesManager> create) =>
        PerEngine<PurchasesManager>.Create(create, "Attempt to create PurchasesManager twice");
}
