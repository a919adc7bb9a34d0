/*
 * Keeps the client's copy of a match winner's ad bonus and forwards the player's choice to the
 * server. The server switches the bonus on and off by replacing state.context, and the model reads
 * that object's type. Apply and Reject change nothing here: the bonus stays active until
 * Deactivate arrives.
 */
using Common.GameplayProtocols.Player.AdsWinnerSoftBonus;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Player.AdsWinnerSoftBonus;

/// <summary>Chips that the winner of a match may have for watching an ad.</summary>
public interface IModel
{
    bool isActive { get; }
    string placementId { get; }

    /// <summary>Only while it is active.</summary>
    SoftCurrencyClientGood currentReward { get; }
}

public interface IController
{
    IAsyncOperation<SoftCurrencyAppliedGood> Apply();
    IAsyncOperation Reject();
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public bool isActive => state.context is ActiveContext;
    public string placementId => state.placementId;
    /// <summary>
    /// The cast throws InvalidCastException for an InactiveContext, so check isActive first.
    /// </summary>
    public SoftCurrencyClientGood currentReward => ((ActiveContext)state.context).reward;

    public IAsyncOperation<SoftCurrencyAppliedGood> Apply() => _server.Apply();

    public IAsyncOperation Reject() => _server.Reject();

    void IClient.IReceiver.Activate(ActiveContext activeContext) => state.context = activeContext;

    void IClient.IReceiver.Deactivate() => state.context = new InactiveContext();
}
