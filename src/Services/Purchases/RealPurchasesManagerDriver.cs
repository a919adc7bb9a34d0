/*
 * Connects the purchase state of the base class to a platform store. The constructor starts the
 * initialization, and OnInitialized picks the RealStore that fits; until then purchases and
 * confirmations throw. Purchases go out through that store, and its answers return through the
 * listener methods, which turn products and failure reasons into pending items and result types.
 */
using System.Text.Json.Nodes;
using static Quarn.PurchaseRequest;

namespace Quarn;

internal sealed class RealPurchasesManagerDriver : PurchasesManager, IStoreListener
{
    private readonly IPurchasing _purchasing;
    private readonly PurchaseStoreItem[] _storeItems;
    /// <summary>
    /// Null until the store has initialized, and after that too if no known store fits.
    /// </summary>
    private RealStore? _realStore;

    public RealPurchasesManagerDriver(IPurchasing purchasing, PurchaseStoreItem[] storeItems)
    {
        (_purchasing, _storeItems) = (purchasing, storeItems);
        // The fields are set first, because the store gets this object as its listener and its
        // callbacks read them.
        purchasing.Initialize(this, Array.ConvertAll(storeItems, Define));
    }

    public override PurchaseRequest Purchase(string itemId)
    {
        var store = _realStore ?? throw new Exception("Can't start purchase before initialization finished");
        // An unknown item throws here, before a request exists, so it can't block later purchases.
        var product = store.FindProduct(itemId) ?? throw ItemException("Unknown store item for purchasing", itemId);
        return StartRequest(itemId, () => store.Purchase(product));
    }

    public override void ConfirmPendingPurchase(string itemId)
    {
        var store = _realStore ?? throw new Exception("Can't confirm purchase before initialization finished");
        // Checked before the store hears of it, so only a completed purchase can be confirmed.
        if (FindPendingItem(itemId) == null)
            throw ItemException("Can't confirm purchase for store item", itemId);
        // The store comes first: if it throws, the item stays pending and can be confirmed again.
        store.ConfirmPendingPurchase(GetProduct(itemId));
        RemovePendingItem(itemId);
    }

    /// <summary>
    /// False before initialization as well as for an unknown item.
    /// </summary>
    public override bool HasItem(string itemId) => _realStore?.FindProduct(itemId) != null;

    public override string GetFormattedPriceForItem(string itemId) => GetProduct(itemId).localizedPriceString;

    public override string GetCurrencyCodeForItem(string itemId) => GetProduct(itemId).isoCurrencyCode;

    public override float GetPriceValueForItem(string itemId) => (float)GetProduct(itemId).localizedPrice;

    void IStoreListener.OnInitialized(IStoreController controller)
    {
        // The name and the kind of controller must both fit: the name GooglePlay with a controller
        // of another kind gives null, and so an error result. The fake store takes any controller.
        _realStore = (_purchasing.activeStore, controller) switch
        {
            (StoreNames.GooglePlay, IGooglePlayStoreController google) =>
                new RealGooglePlayStore(google, [.. _storeItems.OfType<PurchaseStoreSubscriptionItem>()]),
            (StoreNames.Fake, _) => new RealFakeStore(controller),
            (StoreNames.AppleAppStore, IAppleStoreController apple) =>
                new RealAppleStore(apple, product => OnAnswered(product.id, ResultType.ErrorDelayingByStore)),
            _ => null,
        };
        initializationResult = _realStore != null
            ? new InitializationResultSuccess()
            : new InitializationResultError($"Unsupported store {_purchasing.activeStore}");
    }

    /// <summary>
    /// The same failure means two things: for a known store it is an error with its reason, for any
    /// other name the store is unsupported.
    /// </summary>
    void IStoreListener.OnInitializeFailed(InitializationFailureReason reason, string? message) =>
        initializationResult = _purchasing.activeStore is StoreNames.GooglePlay or StoreNames.AppleAppStore or StoreNames.Fake
            ? new InitializationResultError($"Failure reason {reason} {message}")
            : new InitializationResultUnsupportedStore();

    void IStoreListener.ProcessPurchase(Product product)
    {
        // The receipt is read first, so one that can't be read throws before any purchase state
        // changes. A product may also come without a request in this run; it becomes pending all
        // the same.
        var item = ReadReceipt(product);
        (item.id, item.storeSpecificId) = (product.id, product.storeSpecificId);
        (item.currencyCode, item.currencyAmount) = (product.isoCurrencyCode, (float)product.localizedPrice);
        OnCompleted(item);
    }

    /// <summary>
    /// Reasons without a result type of their own, such as SignatureInvalid or
    /// DuplicateTransaction, become ErrorOther.
    /// </summary>
    void IStoreListener.OnPurchaseFailed(Product product, PurchaseFailureReason reason) => OnAnswered(product.id, reason switch
    {
        PurchaseFailureReason.PurchasingUnavailable => ResultType.ErrorPurchasingUnavailable,
        PurchaseFailureReason.ExistingPurchasePending => ResultType.ErrorPreviousRequestWaitToBeProcessed,
        PurchaseFailureReason.ProductUnavailable => ResultType.ErrorProductUnavailable,
        PurchaseFailureReason.UserCancelled => ResultType.ErrorUserCancelled,
        PurchaseFailureReason.PaymentDeclined => ResultType.ErrorPaymentDeclined,
        _ => ResultType.ErrorOther,
    });

    /// <summary>
    /// A store that isn't there yet and an unknown item end in the same exception.
    /// </summary>
    private Product GetProduct(string itemId) => _realStore?.FindProduct(itemId) ?? throw ItemException("No product", itemId);

    /// <summary>
    /// Each product carries its ids for both stores, whichever one is running. A new kind of item
    /// needs a case here, or the constructor throws.
    /// </summary>
    private static ProductDefinition Define(PurchaseStoreItem item) => new(
        item.id,
        item switch
        {
            PurchaseStoreNonConsumableItem => ProductType.NonConsumable,
            PurchaseStoreConsumableItem => ProductType.Consumable,
            PurchaseStoreSubscriptionItem => ProductType.Subscription,
            _ => throw new Exception("Unhandled store item type") { Data = { ["StoreItemType"] = item.GetType().Name } },
        },
        new Dictionary<string, string> { [StoreNames.AppleAppStore] = item.appStoreId, [StoreNames.GooglePlay] = item.googlePlayId });

    private static PurchasePendingItem ReadReceipt(Product product)
    {
        // The receipt is JSON whose Payload is a text of its own: more JSON for Google Play, the
        // raw receipt for the App Store. The Store named in the receipt decides how it is read,
        // not the active store.
        var receipt = JsonNode.Parse(product.receipt!)!;
        var payload = (string)receipt["Payload"]!;
        return (string?)receipt["Store"] switch
        {
            StoreNames.AppleAppStore => new AppStorePurchasePendingItem { base64RawReceipt = payload, transactionId = product.transactionId },
            StoreNames.GooglePlay => ReadGooglePlayPayload(JsonNode.Parse(payload)!),
            // by its id the server knows a purchase that is delivered again
            StoreNames.Fake => new TestStorePurchasePendingItem { transactionId = product.transactionId },
            var other => throw new Exception("Unhandled store name") { Data = { ["StoreName"] = other } },
        };
    }

    /// <summary>
    /// One more level of nesting: the payload holds "json", itself a text with the order in it, and
    /// the signature. An order without orderId gives a null transaction id, and one without
    /// purchaseState gives 0.
    /// </summary>
    private static GooglePlayPurchasePendingItem ReadGooglePlayPayload(JsonNode payload)
    {
        // Kept as the exact text, since the signature belongs to it; writing the parsed order out
        // again could change it.
        var json = (string)payload["json"]!;
        var order = JsonNode.Parse(json)!;
        return new GooglePlayPurchasePendingItem
        {
            json = json,
            signature = (string)payload["signature"]!,
            transactionId = (string?)order["orderId"],
            purchaseState = (int?)order["purchaseState"] ?? 0,
        };
    }
}
