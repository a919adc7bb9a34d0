/*
 * Exposes the bull's-eye event to the client and keeps its local state in step with the server.
 * The event's details are read through the private available property, which casts
 * serverStateContext to AvailableServerStateContext or throws. Controller calls are passed to the
 * server and change nothing locally. The server pushes changes through IClient.IReceiver, whose
 * methods store the new value and then raise one event. Unless the state started out available,
 * SetAvailable has to come before the other two pushes, because these write into the available
 * context.
 */
using Common.GameplayProtocols.Player.BullsEye;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using static Common.GameplayProtocols.Player.BullsEye.AvailableServerStateContext;

namespace Client.Player.BullsEye;

/// <summary>While the event is locked, only the first three may be asked.</summary>
public interface IModel
{
    bool isAvailable { get; }
    int unlockRating { get; }

    /// <summary>Rewards that were won and not collected.</summary>
    bool hasDeferredRewards { get; }

    DateTime nextRotationUtc { get; }
    int freeTokensAttemptCost { get; }
    int paidTokensAttemptCost { get; }
    IapClientPrice paidTokensPrice { get; }
    int buyTokensAmount { get; }
    /// <summary>
    /// Has to be true before tableIndex, GetRewards or GetUncollectedRewards is used, as these
    /// throw when tableProgress is null.
    /// </summary>
    bool hasActiveTable { get; }
    int tableIndex { get; }

    BaseRewards GetRewards();
    UncollectedReward[] GetUncollectedRewards();
    bool AllPaidRewardsCollected();
}

public interface IController
{
    IAsyncOperation StartFreeAttempt();
    IAsyncOperation StartPaidAttempt();
    IAsyncOperation<IAppliedGood> ApplyBoughtPaidTokens();
    IAsyncOperation SetSessionInProcess(bool inProcess);
    IAsyncOperation ApplyAttemptResult(BaseAttemptResult attemptResult);
    IAsyncOperation<IAppliedGood[]> ConsumeRewards();
    IAsyncOperation<IAppliedGood[]> ConsumeDeferredRewards();
    IAsyncOperation ResetTable();
}

public interface IEvents
{
    event Action? onBecameAvailable;
    event Action? onRotationUtcChanged;
    event Action? onTableProgressChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onBecameAvailable;
    public event Action? onRotationUtcChanged;
    public event Action? onTableProgressChanged;

    public bool isAvailable => state.serverStateContext is AvailableServerStateContext;
    public int unlockRating => state.serverStateContext.unlockRating;
    /// <summary>
    /// Tests isAvailable first, so a locked event gives false where available would throw; the
    /// pattern also gives false for no table or an empty array.
    /// </summary>
    public bool hasDeferredRewards => isAvailable && available.tableProgress is { uncollectedRewards.Length: > 0 };
    public DateTime nextRotationUtc => available.nextRotationUtc;
    public int freeTokensAttemptCost => available.freeTokensAttemptCost;
    public int paidTokensAttemptCost => available.paidTokensAttemptCost;
    public IapClientPrice paidTokensPrice => available.paidTokensPrice;
    public int buyTokensAmount => available.buyTokensAmount;
    public bool hasActiveTable => available.tableProgress != null;
    public int tableIndex => available.tableProgress!.tableIndex;

    /// <summary>
    /// Cast anew on each read, so it follows a context swapped in by SetAvailable.
    /// </summary>
    private AvailableServerStateContext available =>
        state.serverStateContext as AvailableServerStateContext ?? throw new Exception("BullsEye wrong server context type");

    public BaseRewards GetRewards() => available.tableProgress!.rewards;

    public UncollectedReward[] GetUncollectedRewards() => available.tableProgress!.uncollectedRewards;

    /// <summary>
    /// Meant for a table with PaidRewards; other rewards throw. A single false in collected decides
    /// it: [true, true, false] gives false, [true, true] gives true, and so does an empty list.
    /// </summary>
    public bool AllPaidRewardsCollected() => GetRewards() is PaidRewards paid ? !paid.collected.Contains(false) : throw new Exception("Wrong reward type");

    public IAsyncOperation StartFreeAttempt() => _server.StartFreeAttempt();

    public IAsyncOperation StartPaidAttempt() => _server.StartPaidAttempt();

    public IAsyncOperation<IAppliedGood> ApplyBoughtPaidTokens() => _server.ApplyBoughtPaidToken();

    public IAsyncOperation SetSessionInProcess(bool inProcess) => _server.SetSessionInProcess(inProcess);

    public IAsyncOperation ApplyAttemptResult(BaseAttemptResult attemptResult) => _server.ApplyAttemptResult(attemptResult);

    public IAsyncOperation<IAppliedGood[]> ConsumeRewards() => _server.ConsumeRewards();

    public IAsyncOperation<IAppliedGood[]> ConsumeDeferredRewards() => _server.ConsumeDeferredRewards();

    public IAsyncOperation ResetTable() => _server.ResetTable();

    void IClient.IReceiver.SetAvailable(AvailableServerStateContext availableServerStateContext)
    {
        // Replaces the whole context before handlers run, so they can already read the members
        // that need an available event.
        state.serverStateContext = availableServerStateContext;
        onBecameAvailable?.Invoke();
    }

    void IClient.IReceiver.ChangeNextRotationUtc(DateTime nextRotationUtc)
    {
        // While the event is locked, available throws here and no event is raised.
        available.nextRotationUtc = nextRotationUtc;
        onRotationUtcChanged?.Invoke();
    }

    void IClient.IReceiver.ChangeTableProgress(TableProgress? tableProgress)
    {
        // Null means no active table: hasActiveTable and hasDeferredRewards then turn false, and
        // the event is raised for this case too.
        available.tableProgress = tableProgress;
        onTableProgressChanged?.Invoke();
    }
}
