using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.LastChance;

namespace Client.Player.LastChance;

/// <summary>The pass rewards of a season that has ended. Key and goods can be read only while there is an offer.</summary>
public interface IModel
{
    bool hasOffer { get; }
    string seasonKey { get; }

    IClientGood[] GetGoods();
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> ApplyGoods();
    IAsyncOperation SetWatched(string seasonKey);
}

public interface IEvents
{
    event Action? onWatched;
    event Action? onSet;
    event Action? onRecalled;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onWatched;
    public event Action? onSet;
    public event Action? onRecalled;

    public bool hasOffer => state.lastChance != null;
    public string seasonKey => state.lastChance!.seasonKey;

    public IClientGood[] GetGoods() => state.lastChance!.goods;

    public IAsyncOperation<IAppliedGood[]> ApplyGoods() => _server.ApplyPurchase();

    public IAsyncOperation SetWatched(string seasonKey) => _server.SetWatched(seasonKey);

    void IClient.IReceiver.SetWatched() => Set(null, onWatched);

    void IClient.IReceiver.Recall() => Set(null, onRecalled);

    void IClient.IReceiver.Add(ServerContext.LastChance lastChance) => Set(lastChance, onSet);

    private void Set(ServerContext.LastChance? offer, Action? onChanged)
    {
        state.lastChance = offer;
        onChanged?.Invoke();
    }
}
