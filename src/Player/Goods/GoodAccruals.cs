/*
 * Keeps the player's accruals in the shared server state, keyed by id. Getters look an entry up by
 * that key and throw for an unknown one. Consume and Watch only send requests; the flags turn true
 * when the server calls SetConsumed and SetWatched. Each receiver method updates the state first
 * and then raises its event with the id. A consumed entry stays in the map until Remove is called
 * for it.
 */
using Common.GameplayProtocols.Player.GoodAccruals;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Player.GoodAccruals;

/// <summary>Gifts of the server that wait in the mailbox.</summary>
public interface IModel
{
    /// <summary>
    /// Gives a new array on each call, so entries may be removed while the caller loops over it.
    /// </summary>
    string[] GetAllAccrualsIds();
    string GetMessage(string accrualId);
    IClientGood[] GetGoods(string accrualId);
    DateTime GetCreationUtc(string accrualId);
    /// <summary>
    /// Nothing here compares this with the clock: an entry past its time is still listed until the
    /// server calls Remove.
    /// </summary>
    DateTime GetExpirationUtc(string accrualId);
    bool IsWatched(string accrualId);
    bool IsConsumed(string accrualId);
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> Consume(string accrualId);
    IAsyncOperation Watch(string accrualId);
}

public interface IEvents
{
    event Action<string>? onGoodAccrualAdded;
    event Action<string>? onGoodAccrualRemoved;
    event Action<string>? onGoodAccrualWatched;
    event Action<string>? onGoodAccrualConsumed;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onGoodAccrualAdded;
    public event Action<string>? onGoodAccrualRemoved;
    public event Action<string>? onGoodAccrualWatched;
    public event Action<string>? onGoodAccrualConsumed;

    public string[] GetAllAccrualsIds() => [.. state.goodAccruals.Keys];

    public string GetMessage(string accrualId) => state.goodAccruals[accrualId].message;

    public IClientGood[] GetGoods(string accrualId) => state.goodAccruals[accrualId].goods;

    public DateTime GetCreationUtc(string accrualId) => state.goodAccruals[accrualId].creationUtc;

    public DateTime GetExpirationUtc(string accrualId) => state.goodAccruals[accrualId].expirationUtc;

    public bool IsWatched(string accrualId) => state.goodAccruals[accrualId].watched;

    public bool IsConsumed(string accrualId) => state.goodAccruals[accrualId].consumed;

    public IAsyncOperation<IAppliedGood[]> Consume(string accrualId) => _server.Consume(accrualId);

    public IAsyncOperation Watch(string accrualId) => _server.Watch(accrualId);

    void IClient.IReceiver.Add(string accrualId, ServerContext.GoodAccrual goodAccrual)
    {
        // Add throws for an id already present, and then no event is raised.
        state.goodAccruals.Add(accrualId, goodAccrual);
        onGoodAccrualAdded?.Invoke(accrualId);
    }

    void IClient.IReceiver.Remove(string accrualId)
    {
        // The entry is gone when handlers run, so a getter called with this id from
        // onGoodAccrualRemoved throws.
        state.goodAccruals.Remove(accrualId);
        onGoodAccrualRemoved?.Invoke(accrualId);
    }

    void IClient.IReceiver.SetWatched(string accrualId)
    {
        state.goodAccruals[accrualId].watched = true;
        onGoodAccrualWatched?.Invoke(accrualId);
    }

    void IClient.IReceiver.SetConsumed(string accrualId)
    {
        // The goods are left in place, so GetGoods still shows them after they were consumed.
        state.goodAccruals[accrualId].consumed = true;
        onGoodAccrualConsumed?.Invoke(accrualId);
    }
}
