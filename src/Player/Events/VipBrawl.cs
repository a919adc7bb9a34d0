/*
 * Serves the VIP brawl event: its active or inactive state, the player's crown, matches, results
 * and leaderboard. Requests go through the sender and leave the local state alone. The server
 * changes that state through the IClient.IReceiver methods, which write to the shared
 * ServerContext and then raise onStateChanged or onCrownChanged. Callers check eventActive before
 * they use activeState, since the typed properties are plain casts.
 */
using Common.GameplayProtocols.Player.VipBrawl.Facade;
using static Common.GameplayProtocols.Player.VipBrawl.Facade.ServerContext;

namespace Client.Player.VipBrawl.Facade;

public interface IModel
{
    BaseStateInfo? state { get; }
    bool eventActive { get; }

    /// <summary>Only to be read in that state.</summary>
    ActiveStateInfo activeState { get; }

    InactiveStateInfo inactiveState { get; }
    int clubPointsToUnlock { get; }
    string? currentCrownKey { get; }

    /// <summary>As they were known at the login.</summary>
    DateTime[] eventStartUtcs { get; }

    /// <summary>Of the last session. Only to be read while the event is active.</summary>
    bool hasNotFinishedMath { get; }

    bool IsVipBrawlAvaliable();
}

public interface IController
{
    /// <returns>The token for the match finder.</returns>
    IAsyncOperation<string> StartMatch();

    IAsyncOperation<BaseMatchResult> ApplyMatchResult();
    IAsyncOperation ApplyPurchase();
    IAsyncOperation<BaseEventResult> ApplyEventResult();
    IAsyncOperation NotifyCluster();
    IAsyncOperation FinishMissingMatch();
}

public interface ILeaderboard
{
    IAsyncOperation<LeaderboardData> GetLeaderboardData();
}

public interface IEvents
{
    /// <summary>Also when the pass has been bought.</summary>
    event Action? onStateChanged;

    event Action? onCrownChanged;
}

/// <summary>The whole module: <see cref="IPlayer"/> hands it out in one piece.</summary>
public interface IFacade : IModel, IController, ILeaderboard, IEvents;

public sealed class PlayerComponent(PlayerContext context, ServerContext brawl)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IFacade
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onStateChanged;
    public event Action? onCrownChanged;

    public BaseStateInfo? state => brawl.state;
    public bool eventActive => state is ActiveStateInfo;
    /// <summary>
    /// A state of the other kind throws InvalidCastException, but null passes the cast and comes
    /// back as null.
    /// </summary>
    public ActiveStateInfo activeState => (ActiveStateInfo)state!;
    public InactiveStateInfo inactiveState => (InactiveStateInfo)state!;
    public int clubPointsToUnlock => brawl.clubPointsToUnlock;
    public string? currentCrownKey => brawl.currentCrownKey;
    public DateTime[] eventStartUtcs => brawl.eventStartUtcs;
    /// <summary>
    /// Goes through activeState, so it throws when the event is inactive or the state is null.
    /// </summary>
    public bool hasNotFinishedMath => activeState.currentMatch != null;

    /// <summary>
    /// An inactive state that is itself locked gives false. An active state, any other inactive
    /// state and null give true, so a true here does not mean that activeState can be read.
    /// </summary>
    public bool IsVipBrawlAvaliable() => state is not InactiveStateInfo { state: InactiveStateInfo.LockedState };

    public IAsyncOperation<string> StartMatch() => _server.StartMatch();

    public IAsyncOperation<BaseMatchResult> ApplyMatchResult() => _server.ApplyMatchResult();

    public IAsyncOperation ApplyPurchase() => _server.ApplyPurchase();

    public IAsyncOperation<BaseEventResult> ApplyEventResult() => _server.ApplyEventResult();

    public IAsyncOperation NotifyCluster() => _server.NotifyCluster();

    public IAsyncOperation FinishMissingMatch() => _server.FinishMissingMatch();

    public IAsyncOperation<LeaderboardData> GetLeaderboardData() => _server.GetLeaderboardData();

    void IClient.IReceiver.SetState(BaseStateInfo newState)
    {
        // Swaps the whole object, so an activeState that a caller kept from before is out of date;
        // handlers should read it again.
        brawl.state = newState;
        onStateChanged?.Invoke();
    }

    void IClient.IReceiver.SetPassPurchased()
    {
        // Alters the active state in place: handlers see the same object with a new flag. Without
        // an active state this line throws and nothing is raised.
        activeState.isPassPurchased = true;
        onStateChanged?.Invoke();
    }

    void IClient.IReceiver.SetCurrentCrown(string? crownKey)
    {
        brawl.currentCrownKey = crownKey;
        onCrownChanged?.Invoke();
    }
}
