/*
 * Holds the calls and the data of the league tutorial. The state travels to the client as one
 * whole IState object through IClient, while IServer carries the progress marks, the reward
 * collection and the leaderboard queries. ServerContext keeps the current state beside the
 * settings of the leagues. The state classes share no members, so a reader has to test the
 * concrete type before it can use the data.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.MathHelpers;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FirstLeagueTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Returns nothing to await; the call goes out with the batch it is given.
        /// </summary>
        void SetState(RpcBatch batch, IState stateContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetState(IState stateContext);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetFirstProgressWatched();
        IAsyncOperation SetSecondProgressWatched();
        IAsyncOperation SetOnboardingFinished();
        IAsyncOperation<IAppliedGood[]> ConsumeRewards();
        IAsyncOperation<NewestLeagues.CurrentLeagueData> GetLeaderboardData();
        IAsyncOperation<NewestLeagues.TopLeagueData> GetTopLeaderboardData();
        IAsyncOperation<long> GetCurrentPlaceNumber();
    }

    /// <summary>
    /// A coroutine cannot return a value, so the calls that have an answer get an RpcResult to
    /// carry it.
    /// </summary>
    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetFirstProgressWatched();
        IEnumerator SetSecondProgressWatched();
        IEnumerator SetOnboardingFinished();
        IEnumerator ConsumeRewards(RpcResult<IAppliedGood[]> result);
        IEnumerator GetLeaderboardData(RpcResult<NewestLeagues.CurrentLeagueData> result);
        IEnumerator GetTopLeaderboardData(RpcResult<NewestLeagues.TopLeagueData> result);
        IEnumerator GetCurrentPlaceNumber(RpcResult<long> result);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// May be null, which is not the same as an InactiveState object.
    /// </summary>
    public IState? state;

    /// <summary>By the index of the league.</summary>
    public required Dictionary<int, League> leagues;

    public sealed class League
    {
        public required PlacesReward[] placesRewards;

        /// <summary>With so many points the player goes up at once.</summary>
        public long? pointsToForceUp;

        /// <summary>
        /// Null is allowed for both place ranges and for the capacity, so check before use.
        /// </summary>
        public RangeRaw<long>? upLeaguePlacesRange;
        public RangeRaw<long>? downLeaguePlacesRange;
        public long? divisionCapacity;

        public sealed class PlacesReward
        {
            public required RangeRaw<long> placesRange;
            public required IClientGood[] clientGoods;
        }
    }
}

/// <summary>
/// Has no members, and only lets one field or argument hold whichever state applies.
/// </summary>
public interface IState;

public sealed class InactiveState : IState;

public sealed class OnboardingState : IState
{
    public long previousPlaceNumber;
    public bool isFirstProgressWatched;
    public bool needSecondProgressWatched;
}

public sealed class CollectRewardState : IState
{
    public bool isLeagueCompletedByScore;
    public long placeNumber;
    public long points;
    public required IClientGood[] reward;
}

public sealed class RegularState : IState
{
    /// <summary>
    /// Compare with DateTime.UtcNow, since DateTime comparison ignores the time zone kind.
    /// </summary>
    public DateTime finishUtc;
}

public sealed class FinishedState : IState;
