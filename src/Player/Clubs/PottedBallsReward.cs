/*
 * Keeps the client side of a loot box reward that is earned by potting balls, as a state machine
 * driven by the server. The current state is the type of state.stateContext, and the data for a
 * question lies in the types that can answer it. The receiver methods replace that object, or the
 * loot box within it, and then raise onStateChanged. ConsumeReward sends the request and moves no
 * state itself. Callers should look at GetState first, and then ask what that state can answer.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.PottedBallsReward;
using static Common.GameplayProtocols.Player.PottedBallsReward.ServerContext;

namespace Client.Player.PottedBallsReward;

/// <summary>Each question may be asked only in a state that has the answer.</summary>
public interface IModel
{
    State GetState();
    LootBoxClientGood GetLootBoxClientGood();
    PottedBallsInfo GetPottedBallsInfo();
    DateTime GetRefreshTime();

    enum State { Unavailable = 0, ConsumeAvailable = 1, WaitUntilRefresh = 2, CollectingPottedBalls = 3 }

    sealed record PottedBallsInfo(int pottedBallsCount, int requiredBallsCount);
}

public interface IController
{
    IAsyncOperation<IAppliedGood> ConsumeReward();
}

public interface IEvents
{
    event Action? onStateChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onStateChanged;

    /// <summary>
    /// A null or unknown context throws instead of counting as Unavailable.
    /// </summary>
    public IModel.State GetState() => state.stateContext switch
    {
        UnavailableStateContext => IModel.State.Unavailable,
        ConsumeAvailableStateContext => IModel.State.ConsumeAvailable,
        WaitUntilRefreshContext => IModel.State.WaitUntilRefresh,
        CollectingPottedBallsStateContext => IModel.State.CollectingPottedBalls,
        _ => throw InvalidState()
    };

    /// <summary>
    /// Asks for GoodStateContext, so it works in the states that derive from that type and throws
    /// in the others.
    /// </summary>
    public LootBoxClientGood GetLootBoxClientGood() => Expect<GoodStateContext>().lootBoxGood;

    public IModel.PottedBallsInfo GetPottedBallsInfo()
    {
        var collecting = Expect<CollectingPottedBallsStateContext>();
        return new(collecting.pottedBallsCount, collecting.requiredBallsCount);
    }

    public DateTime GetRefreshTime() => Expect<WaitUntilRefreshContext>().refreshTimeUtc;

    public IAsyncOperation<IAppliedGood> ConsumeReward() => _server.ApplyConsumedGoods();

    void IClient.IReceiver.SetCollectingPottedBalls(CollectingPottedBallsStateContext collectingPottedBallsStateContext) =>
        SetState(collectingPottedBallsStateContext);

    void IClient.IReceiver.SetConsumeAvailable(ConsumeAvailableStateContext consumeAvailableStateContext) => SetState(consumeAvailableStateContext);

    void IClient.IReceiver.SetWaitUntilRefresh(WaitUntilRefreshContext waitUntilRefreshContext) => SetState(waitUntilRefreshContext);

    void IClient.IReceiver.SetNewReward(LootBoxClientGood lootBoxClientGood)
    {
        // Changes the loot box inside the current context, so onStateChanged fires here though
        // GetState gives the same answer as before.
        Expect<GoodStateContext>().lootBoxGood = lootBoxClientGood;
        onStateChanged?.Invoke();
    }

    private static InvalidOperationException InvalidState() => new("Invalid server context");

    /// <summary>
    /// The as operator gives null for a missing context and for one of another type, so both end in
    /// the same exception.
    /// </summary>
    private T Expect<T>() where T : BaseStateContext => state.stateContext as T ?? throw InvalidState();

    private void SetState(BaseStateContext next)
    {
        state.stateContext = next;
        onStateChanged?.Invoke();
    }
}
