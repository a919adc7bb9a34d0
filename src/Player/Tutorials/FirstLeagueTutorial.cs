using Common.GameplayProtocols.Player.FirstLeagueTutorial;
using Common.GameplayProtocols.Player.Goods;
using CurrentLeagueData = Common.GameplayProtocols.Player.NewestLeagues.CurrentLeagueData;
using TopLeagueData = Common.GameplayProtocols.Player.NewestLeagues.TopLeagueData;

namespace Client.Player.FirstLeagueTutorial;

/// <summary>The beginners' league. A state's own values can be read only in that state.</summary>
public interface IModel : NewestLeagues.IStanding
{
    bool isCollectRewardState { get; }
    bool isOnboardingState { get; }
    bool needFirstProgressWatch { get; }
    bool needSecondProgressWatch { get; }
    bool isRegularState { get; }
    bool isFinishedState { get; }

    /// <summary>The board can be looked at.</summary>
    bool isRunning => isOnboardingState || isRegularState;

    DateTime finishUtc { get; }
    long? pointsToForceUp { get; }
    ServerContext.League league { get; }
    bool isLeagueCompletedByScore { get; }

    int GetResultPlaceNumber();

    long GetResultPoints();

    IClientGood[] GetResultPlaceReward();
}

public interface IController : NewestLeagues.IBoards
{
    IAsyncOperation SetFirstProgressWatched();

    IAsyncOperation SetSecondProgressWatched();

    IAsyncOperation SetOnboardingFinished();

    /// <summary>The server doesn't hear of it.</summary>
    void SetCurrentPlaceNumber(long placeNumber);

    IAsyncOperation<IAppliedGood[]> ApplyResults();
}

public interface IEvents
{
    event Action? onLeagueStateChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext record)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onLeagueStateChanged;

    public long? previousPlaceNumber { get; private set; } = (record.state as OnboardingState)?.previousPlaceNumber;
    public bool isCollectRewardState => record.state is CollectRewardState;
    public bool isOnboardingState => record.state is OnboardingState;
    public bool needFirstProgressWatch => record.state is OnboardingState { isFirstProgressWatched: false };
    public bool needSecondProgressWatch => record.state is OnboardingState { needSecondProgressWatched: true };
    public bool isRegularState => record.state is RegularState;
    public bool isFinishedState => record.state is FinishedState;
    public DateTime finishUtc => ((RegularState)record.state!).finishUtc;
    public int leagueIndex => 0;
    public long? pointsToForceUp => league.pointsToForceUp;
    public ServerContext.League league => record.leagues[leagueIndex];
    public bool isLeagueCompletedByScore => ((CollectRewardState)record.state!).isLeagueCompletedByScore;

    private CollectRewardState result => record.state as CollectRewardState ?? throw new InvalidOperationException("Wrong state");

    public int GetTopLeagueIndex() => record.leagues.Count - 1;

    public bool IsCurrentLeagueTop() => false;

    public IClientGood[] GetPlaceReward(int leagueIndex, int placeIndex) =>
        Array.Find(
            record.leagues[leagueIndex].placesRewards,
            band => band.placesRange.min <= placeIndex + 1 && placeIndex + 1 <= band.placesRange.max)?.clientGoods ?? [];

    public int GetResultPlaceNumber() => (int)result.placeNumber;

    public long GetResultPoints() => result.points;

    public IClientGood[] GetResultPlaceReward() => result.reward;

    public IAsyncOperation SetFirstProgressWatched() => _server.SetFirstProgressWatched();

    public IAsyncOperation SetSecondProgressWatched() => _server.SetSecondProgressWatched();

    public IAsyncOperation SetOnboardingFinished() => _server.SetOnboardingFinished();

    public void SetCurrentPlaceNumber(long placeNumber) => previousPlaceNumber = placeNumber;

    public IAsyncOperation<CurrentLeagueData> GetLeaderboardData() => _server.GetLeaderboardData();

    public IAsyncOperation<TopLeagueData> GetTopLeaderboardData() => _server.GetTopLeaderboardData();

    public IAsyncOperation<long> GetCurrentPlaceNumber() => _server.GetCurrentPlaceNumber();

    public IAsyncOperation<IAppliedGood[]> ApplyResults() => _server.ConsumeRewards();

    void IClient.IReceiver.SetState(IState stateContext)
    {
        record.state = stateContext;
        previousPlaceNumber = (stateContext as OnboardingState)?.previousPlaceNumber ?? previousPlaceNumber;
        onLeagueStateChanged?.Invoke();
    }
}
