/*
 * Stands in for a store by means of TestStoreSimulator, which calls OnDeferred while a purchase
 * waits and OnPurchased when it completes. The rest of the state is the base class's, so requests,
 * pending items and confirmation work as with a real store. It counts as initialized from its
 * constructor on.
 */
using QuarnMobile.PlatformOrvex;
using static Quarn.PurchaseRequest;

namespace Quarn;

/// <summary>A store for development: everything exists, is free, and is bought without a question.</summary>
internal sealed class TestPurchasesManagerDriver : PurchasesManager
{
    private DateTime _lastAskedUtc;

    public TestPurchasesManagerDriver(Preferences preferences, TimeSpan storeResponseDelay, TimeSpan deferredDelay)
    {
        simulator = new TestStoreSimulator(preferences, storeResponseDelay, deferredDelay, OnPurchased, OnDeferred);
        // Purchases still waiting from an earlier run are marked as deferred, so they can't be
        // requested again before they complete.
        foreach (var itemId in simulator.waitingItemIds)
            OnDeferred(itemId);
        initializationResult = new InitializationResultSuccess();
    }

    public TestStoreSimulator simulator { get; }

    /// <summary>
    /// The base refuses an item that is current or pending, but not a deferred one. Without
    /// isWaiting such an item would reach the simulator twice, and its dictionary throws on a
    /// duplicate.
    /// </summary>
    public override PurchaseRequest Purchase(string itemId) =>
        StartRequest(itemId, () => simulator.InitiatePurchase(itemId), isWaiting: IsItemPurchaseRequested(itemId));

    public override void ConfirmPendingPurchase(string itemId)
    {
        if (!RemovePendingItem(itemId))
            throw new Exception("No item to confirm pending purchase");
    }

    /// <summary>
    /// Notes the caller's time, against which the next suppression is checked.
    /// </summary>
    public override PurchasePendingItem? GetFirstPendingItemForConfirmation(DateTime utcNow) =>
        base.GetFirstPendingItemForConfirmation(_lastAskedUtc = utcNow);

    /// <summary>
    /// With a finish at 10:00 and the last question at 9:59 a new suppression throws; from 10:00 on
    /// it is accepted. An item that isn't pending gets past this check and throws in the base.
    /// </summary>
    public override void SuppressPendingPurchaseForConfirmation(string itemId, DateTime finishUtc)
    {
        // suppressions go by the caller's clock, which need not be the device's
        if (FindPendingItem(itemId)?.suppression?.finishUtc > _lastAskedUtc)
            throw new Exception("Can't suppress pending item twice");
        base.SuppressPendingPurchaseForConfirmation(itemId, finishUtc);
    }

    public override bool HasItem(string itemId) => true;

    public override string GetFormattedPriceForItem(string itemId) => "Free";

    public override string GetCurrencyCodeForItem(string itemId) => "";

    public override float GetPriceValueForItem(string itemId) => 0;

    private void OnPurchased(string itemId)
    {
        if (FindPendingItem(itemId) != null)
            throw ItemException("Can't start purchasing non-confirmed pending purchase", itemId);
        OnCompleted(new TestStorePurchasePendingItem { id = itemId, storeSpecificId = itemId, transactionId = Guid.NewGuid().ToString() });
    }

    private void OnDeferred(string itemId) => OnAnswered(itemId, ResultType.ErrorDelayingByStore);
}
