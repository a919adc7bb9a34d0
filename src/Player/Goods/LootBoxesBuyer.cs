/*
 * Shows the loot boxes on sale and sends a purchase to the server by slot index, returning the
 * operation that yields the applied good.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.LootBoxesBuyer;

namespace Client.Player.LootBoxesBuyer;

public interface IModel
{
    LootBoxesSaleServerContext[] lootBoxesSale { get; }
}

public interface IHardBuyer
{
    IAsyncOperation<LootBoxAppliedGood> Buy(int slotIndex);
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IHardBuyer
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public LootBoxesSaleServerContext[] lootBoxesSale => state.lootBoxSales;

    public IAsyncOperation<LootBoxAppliedGood> Buy(int slotIndex) => _server.Buy(slotIndex);

    /// <summary>
    /// Swaps in a whole new array and raises no event, so a caller that kept the old array must
    /// read lootBoxesSale again.
    /// </summary>
    void IClient.IReceiver.Refresh(LootBoxesSaleServerContext[] lootBoxSales) => state.lootBoxSales = lootBoxSales;
}
