using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.HardCurrencyBuyer;

namespace Client.Player.HardCurrencyBuyer;

/// <summary>The packs of gems that the store sells.</summary>
public interface IModel
{
    ServerContext.Item[] items { get; }

    /// <summary>-1 for a product that is no pack of gems.</summary>
    int FindItemIndexByIapKey(string iapKey);

    bool HasUnusedMultipliedSlot(int slotIndex);

    /// <summary>The server pushes nothing when a pack's first-time bonus is gone, so whoever applies the pack says so.</summary>
    void SetSlotUsed(int slotIndex);
}

public interface IController
{
    /// <summary>Turns the paid purchase of a pack into its gems.</summary>
    IAsyncOperation<IAppliedGood> ApplyGood(int slotIndex, string? clientActionId);
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public ServerContext.Item[] items => state.items;

    public int FindItemIndexByIapKey(string iapKey) => Array.FindIndex(items, item => item.price.iapKey == iapKey);

    public bool HasUnusedMultipliedSlot(int slotIndex) => items[slotIndex].multipliedGood is { unused: true };

    public void SetSlotUsed(int slotIndex) => items[slotIndex].multipliedGood?.unused = false;

    public IAsyncOperation<IAppliedGood> ApplyGood(int slotIndex, string? clientActionId) => _server.ApplyConsumedGoods(slotIndex, clientActionId);
}
