/*
 * Shows the item sold inside the premium wheel and asks the server to apply its ticket, returning
 * the operation that yields the applied good.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.WheelTicketsBuyer;

namespace Client.Player.WheelTicketsBuyer;

public interface IModel
{
    ServerContext.Item purchaseInsidePremiumWheel { get; }
}

public interface IController
{
    /// <summary>Turns the paid purchase into its ticket.</summary>
    IAsyncOperation<IAppliedGood> ApplyPremiumTicket(string? clientActionId);
}

/// <summary>
/// Has no receiver for server calls, so it keeps nothing of its own and raises no events.
/// </summary>
public sealed class PlayerComponent(PlayerContext context, ServerContext state) : IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public ServerContext.Item purchaseInsidePremiumWheel => state.purchaseInsidePremiumWheel;

    public IAsyncOperation<IAppliedGood> ApplyPremiumTicket(string? clientActionId) => _server.ApplyPremiumTicket(clientActionId);
}
