/*
 * Offers reactions for direct sale and sends the purchase request for one. Buying does not touch
 * the product list; a product leaves it when the server calls DeactivateProduct, which then raises
 * onProductBought. Listeners should therefore follow the event and not the end of the purchase
 * operation.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.ReactionDirectSale;

namespace Client.Player.ReactionDirectSale;

public interface IModel
{
    IReadOnlyDictionary<string, ServerContext.Product> products { get; }
}

public interface IHardBuyer
{
    IAsyncOperation<IAppliedGood> Buy(string reactionKey);
}

public interface IEvents
{
    /// <summary>The reaction has left the sale, however the player came by it.</summary>
    event Action<string>? onProductBought;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IHardBuyer, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onProductBought;

    public IReadOnlyDictionary<string, ServerContext.Product> products => state.products;

    public IAsyncOperation<IAppliedGood> Buy(string reactionKey) => _server.BuyReactionByHard(reactionKey);

    /// <summary>
    /// Removing an unknown key does nothing, but the event is raised all the same.
    /// </summary>
    void IClient.IReceiver.DeactivateProduct(string reactionKey)
    {
        state.products.Remove(reactionKey);
        onProductBought?.Invoke(reactionKey);
    }
}
