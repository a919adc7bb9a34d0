namespace Quarn;

/// <summary>The platform's store.</summary>
public interface IPurchasing
{
    /// <summary>One of <see cref="StoreNames"/>, or a store that the game doesn't know.</summary>
    string activeStore { get; }

    void Initialize(IStoreListener listener, IReadOnlyList<ProductDefinition> products);
}

public static class StoreNames
{
    public const string AppleAppStore = "AppleAppStore";
    public const string GooglePlay = "GooglePlay";
    public const string Fake = "fake";
}

public interface IStoreListener
{
    void OnInitialized(IStoreController controller);
    void OnInitializeFailed(InitializationFailureReason reason, string? message);

    /// <summary>The transaction stays open, and comes again after each start, until it is confirmed.</summary>
    void ProcessPurchase(Product product);

    void OnPurchaseFailed(Product product, PurchaseFailureReason reason);
}

public interface IStoreController
{
    IReadOnlyList<Product> products { get; }

    void InitiatePurchase(Product product);
    void ConfirmPendingPurchase(Product product);
}

public interface IGooglePlayStoreController : IStoreController
{
    void ReplaceSubscription(Product owned, Product wanted, GooglePlayStoreProrationMode prorationMode);
}

public interface IAppleStoreController : IStoreController
{
    void RegisterPurchaseDeferredListener(Action<Product> onDeferred);
}

/// <param name="storeIds">The product's id by the name of the store.</param>
public sealed record ProductDefinition(string id, ProductType type, IReadOnlyDictionary<string, string> storeIds);

public sealed record Product(string id, string storeSpecificId, decimal localizedPrice, string localizedPriceString, string isoCurrencyCode)
{
    /// <summary>JSON with "Store" and "Payload"; only a product that was bought has one.</summary>
    public string? receipt { get; init; }

    public string? transactionId { get; init; }
}

public enum ProductType { Consumable, NonConsumable, Subscription }

public enum InitializationFailureReason { PurchasingUnavailable, NoProductsAvailable, AppNotKnown }

public enum PurchaseFailureReason
{
    PurchasingUnavailable,
    ExistingPurchasePending,
    ProductUnavailable,
    SignatureInvalid,
    UserCancelled,
    PaymentDeclined,
    DuplicateTransaction,
    Unknown,
}

public enum GooglePlayStoreProrationMode
{
    Unknown = 0,
    ImmediateWithTimeProration = 1,
    ImmediateAndChargeProratedPrice = 2,
    ImmediateWithoutProration = 3,
}
