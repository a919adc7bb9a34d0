/*
 * Declares the league queries: the player's place, the top leaderboard and the current one. None
 * takes an argument, so the receiver finds player and league itself, then answers through
 * RpcResult, as an enumerator cannot return a value.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.NewestLeagues;

public interface IParallelServer : IRpcProtocol<IParallelServer.ISender, IParallelServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<long> GetCurrentPlaceNumber();
        IAsyncOperation<TopLeagueData> GetTopLeagueLeaderBoardData();
        IAsyncOperation<CurrentLeagueData> GetCurrentLeagueLeaderBoardData();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator GetCurrentPlaceNumber(RpcResult<long> result);
        IEnumerator GetTopLeagueLeaderBoardData(RpcResult<TopLeagueData> result);
        IEnumerator GetCurrentLeagueLeaderBoardData(RpcResult<CurrentLeagueData> result);
    }
}
