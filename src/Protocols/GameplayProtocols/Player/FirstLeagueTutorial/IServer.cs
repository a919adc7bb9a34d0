/*
 * Declares the requests of the league tutorial, each as a pair: an awaitable method for the caller
 * and a coroutine of the same name for the handler. Progress marks report only their completion,
 * while the reward and leaderboard calls also bring back data.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FirstLeagueTutorial;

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
    /// Keep the names in step with the sender; calls with an answer take an RpcResult in place of a
    /// return value.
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
