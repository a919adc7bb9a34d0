using Common.GameplayConfigs.Player.Prices;
using LocalServer;
using Quarn;

namespace Journeys;

/// <summary>Stands between a game and its store, and notes each transaction that was paid.</summary>
internal sealed class WatchedStore(IPurchasing store, Dictionary<string, string> productsByTransaction) : IPurchasing, IStoreListener
{
    private IStoreListener _game = null!;

    public string activeStore => store.activeStore;

    public void Initialize(IStoreListener listener, IReadOnlyList<ProductDefinition> products)
    {
        _game = listener;
        store.Initialize(this, products);
    }

    public void OnInitialized(IStoreController controller) => _game.OnInitialized(controller);

    public void OnInitializeFailed(InitializationFailureReason reason, string? message) => _game.OnInitializeFailed(reason, message);

    public void OnPurchaseFailed(Product product, PurchaseFailureReason reason) => _game.OnPurchaseFailed(product, reason);

    public void ProcessPurchase(Product product)
    {
        productsByTransaction[product.transactionId!] = product.id;
        _game.ProcessPurchase(product);
    }
}

/// <summary>The products for which the server has handed out goods.</summary>
public sealed class Deliveries : Feature<List<string>>, IHears<Charged>
{
    public void On(Charged charged)
    {
        if (charged.price is IapPriceConfig purchase)
            state.Add(purchase.iapKey);
    }
}
