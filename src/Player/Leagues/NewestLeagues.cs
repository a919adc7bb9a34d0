using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.NewestLeagues;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.MathHelpers;
using QuarnMobile.Processes;
using static Common.GameplayProtocols.Player.NewestLeagues.ActiveStateInfo;

namespace Client.Player.NewestLeagues;

/// <summary>Where the player stands in a league of any kind.</summary>
public interface IStanding
{
    /// <summary>Only while the player has a league.</summary>
    int leagueIndex { get; }

    /// <summary>The place that the player saw last.</summary>
    long? previousPlaceNumber { get; }

    /// <param name="placeIndex">From 0.</param>
    IClientGood[] GetPlaceReward(int leagueIndex, int placeIndex);

    IClientGood[] GetTopLeagueReward(int leagueIndex) => GetPlaceReward(leagueIndex, 0);

    int GetTopLeagueIndex();

    bool IsCurrentLeagueTop() => GetTopLeagueIndex() == leagueIndex;
}

public interface IModel : IStanding
{
    bool isLeagueAvailable { get; }

    /// <summary>The player is on this week's board.</summary>
    bool isActive { get; }

    IClientGood[] GetForceResultPlaceReward();
    IClientGood[] GetResultPlaceReward();
    bool IsInTypedState<TState>() where TState : BaseStateInfo;
    TState GetTypedState<TState>() where TState : BaseStateInfo;
    bool IsInActiveTypedState<TState>() where TState : BaseState;
    TState GetActiveTypedState<TState>() where TState : BaseState;
    bool IsInInactiveTypedState<TState>() where TState : InactiveStateInfo.BaseState;
    TState GetInactiveTypedState<TState>() where TState : InactiveStateInfo.BaseState;
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> ApplyResults();
    IAsyncOperation<IAppliedGood[]> ApplyForcePromoteResult();
    void SetCurrentPlaceNumber(long placeNumber);
}

/// <summary>The boards of a league of any kind.</summary>
public interface IBoards
{
    IAsyncOperation<long> GetCurrentPlaceNumber();
    IAsyncOperation<CurrentLeagueData> GetLeaderboardData();
    IAsyncOperation<TopLeagueData> GetTopLeaderboardData();
}

public interface ILeaderboard : IBoards
{
    /// <summary>Fetches the place and keeps it as the one seen last.</summary>
    void RequestCurrentPlaceNumber();
}

public interface IEvents
{
    event Action? onLeagueStateChanged;
}

public sealed class WrongStateException<TState> : Exception
{
    public WrongStateException(object current) : base("Wrong current state") => (Data["targetState"], Data["currentState"]) = (typeof(TState), current.GetType());
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state, IProcessor parallelProcessor)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, ILeaderboard, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();
    private readonly IParallelServer.ISender _boards = context.GetSender<IParallelServer.ISender>();
    private bool _isRequestingPlace;

    public event Action? onLeagueStateChanged;

    public bool isLeagueAvailable => state.leagueIndex != null;
    public bool isActive => IsInActiveTypedState<ActiveState>();
    public int leagueIndex => state.leagueIndex!.Value;
    public long? previousPlaceNumber { get; private set; }

    public IClientGood[] GetPlaceReward(int leagueIndex, int placeIndex) =>
        Array.Find(GetActiveTypedState<ActiveState>().leagues[leagueIndex].placesRewards, reward => new Range<long>(reward.placesRange).InTheRange(placeIndex + 1))
            ?.clientGoods ?? [];

    public int GetTopLeagueIndex() => GetActiveTypedState<ActiveState>().leagues.Count - 1;

    public IClientGood[] GetForceResultPlaceReward() => GetActiveTypedState<WaitApplyForcePromoteResultState>().clientGoods;

    public IClientGood[] GetResultPlaceReward() => GetActiveTypedState<WaitApplyResultState>().clientGoods;

    public bool IsInTypedState<TState>() where TState : BaseStateInfo => state.state is TState;

    public TState GetTypedState<TState>() where TState : BaseStateInfo => As<TState>(state.state);

    public bool IsInActiveTypedState<TState>() where TState : BaseState => state.state is ActiveStateInfo { state: TState };

    public TState GetActiveTypedState<TState>() where TState : BaseState => As<TState>(GetTypedState<ActiveStateInfo>().state);

    public bool IsInInactiveTypedState<TState>() where TState : InactiveStateInfo.BaseState => state.state is InactiveStateInfo { state: TState };

    public TState GetInactiveTypedState<TState>() where TState : InactiveStateInfo.BaseState => As<TState>(GetTypedState<InactiveStateInfo>().state);

    public IAsyncOperation<IAppliedGood[]> ApplyResults() => parallelProcessor.Claim(_server.ApplyResult, Claims.LeagueFailure);

    public IAsyncOperation<IAppliedGood[]> ApplyForcePromoteResult() =>
        parallelProcessor.Claim(_server.ApplyForcePromoteResult, "Claim force promote league reward unhandled error");

    public void SetCurrentPlaceNumber(long placeNumber) => previousPlaceNumber = placeNumber;

    public void RequestCurrentPlaceNumber()
    {
        if (_isRequestingPlace)
            return;
        _isRequestingPlace = true;
        parallelProcessor.StartProcess(RequestPlaceProcess);
    }

    public IAsyncOperation<long> GetCurrentPlaceNumber() => _boards.GetCurrentPlaceNumber();

    public IAsyncOperation<CurrentLeagueData> GetLeaderboardData() => _boards.GetCurrentLeagueLeaderBoardData();

    public IAsyncOperation<TopLeagueData> GetTopLeaderboardData() => _boards.GetTopLeagueLeaderBoardData();

    void IClient.IReceiver.SetNewState(ServerContext serverContext)
    {
        (state, previousPlaceNumber) = (serverContext, null);
        onLeagueStateChanged?.Invoke();
    }

    private static TState As<TState>(object current) where TState : class => current as TState ?? throw new WrongStateException<TState>(current);

    private IEnumerator RequestPlaceProcess()
    {
        var request = GetCurrentPlaceNumber();
        yield return request.WaitFinishedProcess();
        _isRequestingPlace = false;
        if (request is { isFailed: true, exception: EventIsNotActiveProtocolException })
            yield break;
        yield return request.AwaitWithExceptionRethrow();
        previousPlaceNumber = request.result;
    }
}
