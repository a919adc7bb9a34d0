using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.StarterPack;
using static Common.GameplayProtocols.Player.StarterPack.ServerContext;

namespace Client.Player.StarterPack;

/// <summary>A bundle for new players. It waits until it is first seen, and runs from then on.</summary>
public interface IModel
{
    bool isActive { get; }
    DateTime expirationUtc { get; }
    TimeSpan duration { get; }
    IClientGood[] rewards { get; }
    string iapKey { get; }

    /// <summary>A paid key may belong to it, also when it has expired.</summary>
    bool isConsumable { get; }

    bool needShow { get; }
    bool isFirstWatch { get; }
    string showKey { get; }
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> ApplyGoods(string? clientActionId);
    IAsyncOperation SetWatched();
}

public interface IEvents
{
    event Action? onActivated;
    event Action? onDeactivated;
    event Action? onNeedWatchChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onActivated;
    public event Action? onDeactivated;
    public event Action? onNeedWatchChanged;

    public bool isActive => state.offer is ActiveOffer;
    public bool isFirstWatch => state.offer is FirstWatchOffer;
    public bool needShow => isFirstWatch;
    public bool isConsumable => state.offer is ConsumableOffer;
    public DateTime expirationUtc => ((ActiveOffer)state.offer!).expirationUtc;
    public TimeSpan duration => ((FirstWatchOffer)state.offer!).duration;
    public IClientGood[] rewards => state.offer is ActiveOffer active ? active.rewards : ((FirstWatchOffer)state.offer!).rewards;
    public string iapKey => ((ConsumableOffer)state.offer!).iapKey;
    public string showKey => state.offer!.showKey;

    public IAsyncOperation<IAppliedGood[]> ApplyGoods(string? clientActionId) => _server.ApplyGoods(clientActionId);

    public IAsyncOperation SetWatched() => _server.SetWatched();

    void IClient.IReceiver.SetFirstWatchOffer(FirstWatchOffer offerContext) => Set(offerContext, onNeedWatchChanged);

    void IClient.IReceiver.SetActiveOffer(ActiveOffer offerContext) => Set(offerContext, onActivated);

    void IClient.IReceiver.DisableOffer(BaseOffer newContext) => Set(newContext, isActive ? onDeactivated + onNeedWatchChanged : null);

    private void Set(BaseOffer offer, Action? listeners)
    {
        state.offer = offer;
        listeners?.Invoke();
    }
}
