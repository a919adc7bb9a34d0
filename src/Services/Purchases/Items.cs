namespace Quarn;

/// <param name="id">The game's own key of the product.</param>
public abstract record PurchaseStoreItem(string id, string appStoreId, string googlePlayId);

public sealed record PurchaseStoreConsumableItem(string id, string appStoreId, string googlePlayId) : PurchaseStoreItem(id, appStoreId, googlePlayId);

public sealed record PurchaseStoreNonConsumableItem(string id, string appStoreId, string googlePlayId) : PurchaseStoreItem(id, appStoreId, googlePlayId);

/// <summary>Subscriptions of one group replace each other; a higher level is an upgrade.</summary>
public sealed record PurchaseStoreSubscriptionItem(string id, string appStoreId, string googlePlayId, string groupId, int level)
    : PurchaseStoreItem(id, appStoreId, googlePlayId);

public interface IInitializationResult;

public sealed record InitializationResultSuccess : IInitializationResult;

public sealed record InitializationResultUnsupportedStore : IInitializationResult;

public sealed record InitializationResultError(string errorDetails) : IInitializationResult;

/// <summary>Stays undefined until the store answers, which it may never do.</summary>
public sealed class PurchaseRequest(string productId)
{
    public enum ResultType
    {
        Undefined = 0,
        ErrorPurchasingUnavailable = 1,
        ErrorPreviousRequestWaitToBeProcessed = 2,
        ErrorDelayingByStore = 3,
        ErrorUserCancelled = 4,
        ErrorPaymentDeclined = 5,
        ErrorProductUnavailable = 6,
        ErrorOther = 7,
        Success = 8,
    }

    public string productId { get; } = productId;
    public ResultType resultType { get; internal set; }
}

/// <summary>A purchase that the store has completed and the game has not confirmed yet.</summary>
public abstract class PurchasePendingItem
{
    public string id = null!;
    public string storeSpecificId = null!;
    public string? currencyCode;
    public float currencyAmount;
    public string? transactionId;
    public Suppression? suppression;

    /// <summary>The item isn't offered for confirmation until then.</summary>
    public sealed record Suppression(DateTime finishUtc);
}

public sealed class GooglePlayPurchasePendingItem : PurchasePendingItem
{
    public required string json;
    public required string signature;
    public int purchaseState;
}

public sealed class AppStorePurchasePendingItem : PurchasePendingItem
{
    public required string base64RawReceipt;
}

public sealed class TestStorePurchasePendingItem : PurchasePendingItem;
