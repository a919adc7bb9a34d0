using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.LootBoxExtraSlot;

namespace Client.Player.LootBoxExtraSlot;

/// <summary>The offer of more cards for an ad, after a won box was opened.</summary>
public interface IModel
{
    bool isActive { get; }
    string placementId { get; }
}

public interface IController
{
    IAsyncOperation<CueAppliedGood> Apply();

    IAsyncOperation Reject();
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public bool isActive => state.isActive;
    public string placementId => state.placementId;

    public IAsyncOperation<CueAppliedGood> Apply() => _server.Apply();

    public IAsyncOperation Reject() => _server.Reject();

    void IClient.IReceiver.SetActivated() => state.isActive = true;

    void IClient.IReceiver.SetDeactivated() => state.isActive = false;
}
