/*
 * Follows the first-purchase gift through its stages, which rest on activeContext: present but not
 * reached, present and reached, then null once the server calls Disable. ApplyGoods only asks for
 * the goods; the state changes when the server calls back.
 */
using Common.GameplayProtocols.Player.FirstIapGift;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Player.FirstIapGift;

/// <summary>The gift for the first purchase in real money.</summary>
public interface IModel
{
    /// <summary>Until it has been collected.</summary>
    bool isActive { get; }

    bool isReached { get; }

    /// <summary>The purchase has yet to be made, so screens advertise the gift.</summary>
    bool isToBeEarned => isActive && !isReached;

    IClientGood reward { get; }
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> ApplyGoods();
}

public interface IEvents
{
    event Action? onReached;
    event Action? onConsumed;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onReached;
    public event Action? onConsumed;

    public bool isActive => state.activeContext != null;
    public bool isReached => state.activeContext is { isReached: true };
    /// <summary>
    /// Throws once Disable has cleared the context, so a listener of onConsumed can no longer read
    /// the reward.
    /// </summary>
    public IClientGood reward => state.activeContext!.reward;

    public IAsyncOperation<IAppliedGood[]> ApplyGoods() => _server.ApplyConsumedGoods();

    /// <summary>
    /// Without a context the assignment is skipped, but listeners are called either way.
    /// </summary>
    void IClient.IReceiver.SetReached()
    {
        state.activeContext?.isReached = true;
        onReached?.Invoke();
    }

    void IClient.IReceiver.Disable()
    {
        state.activeContext = null;
        onConsumed?.Invoke();
    }

    /// <summary>
    /// Changes the reward without an event, so read it again before showing it.
    /// </summary>
    void IClient.IReceiver.SetNewReward(IClientGood reward) => state.activeContext?.reward = reward;
}
