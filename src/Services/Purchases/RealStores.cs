/*
 * Wraps a store controller so that the purchasing driver can find, buy and confirm products in one
 * way for each store. The variants add only what their store needs: Apple's reports deferred
 * purchases, and Google Play's turns the purchase of a subscription into a replacement where one
 * of its group is owned.
 */
namespace Quarn;

internal abstract class RealStore(IStoreController controller)
{
    public Product? FindProduct(string itemId) => controller.products.FirstOrDefault(product => product.id == itemId);

    public virtual void Purchase(Product product) => controller.InitiatePurchase(product);

    public void ConfirmPendingPurchase(Product product) => controller.ConfirmPendingPurchase(product);
}

internal sealed class RealFakeStore(IStoreController controller) : RealStore(controller);

internal sealed class RealAppleStore : RealStore
{
    /// <summary>
    /// Registered on creation, so the listener is in place before a purchase can start through this
    /// object.
    /// </summary>
    public RealAppleStore(IAppleStoreController controller, Action<Product> onDeferred) : base(controller) =>
        controller.RegisterPurchaseDeferredListener(onDeferred);
}

/// <summary>Here a subscription doesn't replace the owned one of its group by itself.</summary>
internal sealed class RealGooglePlayStore(IGooglePlayStoreController controller, PurchaseStoreSubscriptionItem[] subscriptions) : RealStore(controller)
{
    public override void Purchase(Product product)
    {
        // A product with a receipt counts as owned. Anything but a subscription, or the first of
        // its group, is bought the plain way.
        if (FindSubscription(product) is { } wanted
            && controller.products.FirstOrDefault(other => other.receipt != null && FindSubscription(other)?.groupId == wanted.groupId) is { } owned)
        {
            // From level 1 to 2 the time is prorated; from 2 to 1, or at an equal level, it isn't.
            controller.ReplaceSubscription(owned, product, FindSubscription(owned)!.level < wanted.level
                ? GooglePlayStoreProrationMode.ImmediateWithTimeProration
                : GooglePlayStoreProrationMode.ImmediateWithoutProration);
        }
        else
        {
            base.Purchase(product);
        }
    }

    private PurchaseStoreSubscriptionItem? FindSubscription(Product product) => Array.Find(subscriptions, item => item.id == product.id);
}
