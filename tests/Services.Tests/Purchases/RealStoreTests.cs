/*
 * Tests IapStore against a platform store played by the test class, which is both the purchasing
 * service and the Google and Apple controllers. Open sets activeStore and initializes the store,
 * which gets its products and listener callback at once. Purchases and confirmations sent to the
 * platform are noted in _calls; answers go back through _listener, _onDeferred or Deliver. A
 * delivered purchase stays pending until the game confirms it.
 */
using System.Text.Json;
using Client.Services.IapStore;
using Quarn;
using static Quarn.PurchaseRequest;

namespace Services.Tests.Purchases;

public sealed class RealStoreTests : ServiceTest, IPurchasing, IGooglePlayStoreController, IAppleStoreController
{
    /// <summary>
    /// The tests find products by position in this order: 0 is gems, 1 is silver, 2 is gold.
    /// </summary>
    private static readonly PurchaseStoreItem[] _items =
    [
        new PurchaseStoreConsumableItem("gems", "a.gems", "g.gems"),
        new PurchaseStoreSubscriptionItem("silver", "a.silver", "g.silver", "pass", level: 1),
        new PurchaseStoreSubscriptionItem("gold", "a.gold", "g.gold", "pass", level: 2)
    ];

    private readonly List<string> _calls = [];
    private List<Product> _products = [];
    private IStoreListener _listener = null!;
    private Action<Product> _onDeferred = null!;

    public string activeStore { get; private set; } = "";
    public IReadOnlyList<Product> products => _products;

    private DateTime now => clock.GetUtcNow().UtcDateTime;

    [Fact]
    public void AGooglePlayPurchaseWaitsWithItsReceiptUntilItIsConfirmed()
    {
        const string Order = """{"orderId": "GPA.1", "purchaseState": 4}""";
        var store = Open(StoreNames.GooglePlay);
        var request = store.Purchase("gems");
        // One open request blocks other products as well, not just the same one.
        Assert.Equal(ResultType.ErrorPreviousRequestWaitToBeProcessed, store.Purchase("gold").resultType);
        // The order is nested twice: its JSON is a string inside the payload, and Deliver puts the
        // payload as a string into the receipt.
        Deliver(JsonSerializer.Serialize(new { json = Order, signature = "signed" }));

        Assert.Equal(ResultType.Success, request.resultType);
        var item = Assert.IsType<GooglePlayPurchasePendingItem>(store.GetFirstPendingIapForConfirmation(now));
        // The transaction id is the orderId from the order's JSON, not the "transaction" that
        // Deliver sets on the product.
        Assert.True(item is { id: "gems", storeSpecificId: "g.gems", transactionId: "GPA.1", signature: "signed", purchaseState: 4, currencyAmount: 1.5f });
        // The price is built from the amount and the currency code, since the store's own text
        // "1,50 €" is not ASCII.
        Assert.Equal((Order, "1.5 EUR"), (store.GetGooglePlayJsonReceipt(item), store.GetAsciiPriceForIap("gems")));
        // Success does not free the product; it can be bought again only after its confirmation.
        Assert.Equal(ResultType.ErrorPreviousRequestWaitToBeProcessed, store.Purchase("gems").resultType);

        store.SuppressPendingIapForConfirmation("gems", now.AddMinutes(10));
        Assert.Null(store.GetFirstPendingIapForConfirmation(now.AddMinutes(9)));
        // The end of a suppression is exclusive: hidden at minute 9, back at minute 10.
        Assert.Same(item, store.GetFirstPendingIapForConfirmation(now.AddMinutes(10)));
        store.ConfirmPendingPurchase("gems");
        Assert.False(store.IsIapPurchaseRequested("gems"));
        // One "buy" shows that the refused purchases did not reach the platform.
        Assert.Equal(["buy gems", "confirm gems"], _calls);
    }

    [Fact]
    public void APurchaseThatTheAppStoreDeferredArrivesBesideAnother()
    {
        var store = Open(StoreNames.AppleAppStore, corruptsReceipts: true);
        var deferred = store.Purchase("gems");
        _onDeferred(products[0]);
        // Deferral ends the request but keeps gems marked as requested, which lets another product
        // be bought meanwhile.
        Assert.Equal((ResultType.ErrorDelayingByStore, true), (deferred.resultType, store.IsIapPurchaseRequested("gems")));

        var other = store.Purchase("gold");
        // The letters are already in order, so sorting a shuffled copy restores the receipt and
        // proves that just the order was changed.
        const string Receipt = "abcdefghijklmnopqrstuvwxyz";
        Deliver(Receipt);

        // Deliver brought gems, so the request for gold is still undecided.
        Assert.Equal(ResultType.Undefined, other.resultType);
        var item = Assert.IsType<AppStorePurchasePendingItem>(store.GetFirstPendingIapForConfirmation(now));
        Assert.Equal(("transaction", Receipt), (item.transactionId, item.base64RawReceipt));
        // The pending item keeps the true receipt; the corruption appears when the receipt is
        // fetched from the store.
        Assert.NotEqual(Receipt, store.GetAppStoreBase64RawReceipt(item));
        Assert.Equal(Receipt, string.Concat(store.GetAppStoreBase64RawReceipt(item).Order()));
    }

    [Theory]
    [InlineData(PurchaseFailureReason.PaymentDeclined, ResultType.ErrorPaymentDeclined)]
    [InlineData(PurchaseFailureReason.ExistingPurchasePending, ResultType.ErrorPreviousRequestWaitToBeProcessed)]
    [InlineData(PurchaseFailureReason.DuplicateTransaction, ResultType.ErrorOther)]
    public void AFailureEndsOnlyItsOwnRequest(PurchaseFailureReason reason, ResultType result)
    {
        var store = Open(StoreNames.Fake);
        var request = store.Purchase("gems");

        // A failure of silver must leave the open request for gems untouched, so the result below
        // comes from the second call alone.
        _listener.OnPurchaseFailed(products[1], PurchaseFailureReason.UserCancelled);
        _listener.OnPurchaseFailed(products[0], reason);

        Assert.Equal((result, false), (request.resultType, store.IsIapPurchaseRequested("gems")));
    }

    /// <summary>
    /// The levels within the group decide: from 1 to 2 is an upgrade with time proration, from 2 to
    /// 1 a downgrade without proration. Owned gems belong to no group, so gold is simply bought.
    /// </summary>
    [Theory]
    [InlineData(1, "gold", "replace silver by gold ImmediateWithTimeProration")]
    [InlineData(2, "silver", "replace gold by silver ImmediateWithoutProration")]
    [InlineData(0, "gold", "buy gold")]
    public void ASubscriptionReplacesTheOwnedOneOfItsGroup(int owned, string wanted, string call)
    {
        var store = Open(StoreNames.GooglePlay);
        // A receipt marks the product as owned. This has to follow Open, which builds the product
        // list anew.
        _products[owned] = _products[owned] with { receipt = "{}" };

        store.Purchase(wanted);

        Assert.Equal([call], _calls);
    }

    [Fact]
    public void AStoreThatTheGameDoesNotKnowSellsNothing()
    {
        var store = Open("Bazaar");

        Assert.Equal(new InitializationResultError("Unsupported store Bazaar"), store.initializationResult);
        Assert.False(store.HasIap("gems"));
        Assert.Throws<Exception>(() => store.Purchase("gems"));
    }

    void IPurchasing.Initialize(IStoreListener listener, IReadOnlyList<ProductDefinition> definitions)
    {
        // A store without an id of its own for a product falls back to the general id.
        _products = [.. definitions.Select(known => new Product(known.id, known.storeIds.GetValueOrDefault(activeStore, known.id), 1.5m, "1,50 €", "EUR"))];
        (_listener = listener).OnInitialized(this);
    }

    void IStoreController.InitiatePurchase(Product product) => _calls.Add($"buy {product.id}");

    void IStoreController.ConfirmPendingPurchase(Product product) => _calls.Add($"confirm {product.id}");

    void IGooglePlayStoreController.ReplaceSubscription(Product owned, Product wanted, GooglePlayStoreProrationMode prorationMode) =>
        _calls.Add($"replace {owned.id} by {wanted.id} {prorationMode}");

    void IAppleStoreController.RegisterPurchaseDeferredListener(Action<Product> onDeferred) => _onDeferred = onDeferred;

    private IapStore Open(string name, bool corruptsReceipts = false)
    {
        // Must come before the store is set up, because the product ids and the choice of platform
        // depend on it.
        activeStore = name;
        var store = new IapStore(new() { corruptIapReceipt = corruptsReceipts }, this, disk.ReadPreferences());
        store.Initialize(_items);
        return store;
    }

    /// <summary>
    /// Delivers gems, whatever was requested. The receipt goes on a copy, so the product in the
    /// list does not become owned.
    /// </summary>
    private void Deliver(string payload) => _listener.ProcessPurchase(
        products[0] with { receipt = JsonSerializer.Serialize(new { Store = activeStore, Payload = payload }), transactionId = "transaction" });
}
