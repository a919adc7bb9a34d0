/*
 * Defines the messages for a bonus level match. The server starts it on the client with a
 * MatchServerContext and finishes it with the outcome, while the client reports its own result
 * through WriteMatchResult.
 */
using System.Collections;
using Common.DataTypes.Pve;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.BonusLevelMatch;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void StartMatch(RpcBatch batch, MatchServerContext matchServerContext);
        void FinishMatch(RpcBatch batch, bool won);
    }

    public interface IReceiver : IRpcReceiver
    {
        void StartMatch(MatchServerContext matchServerContext);
        void FinishMatch(bool won);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation WriteMatchResult(bool won);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator WriteMatchResult(bool won);
    }
}

public sealed class MatchServerContext
{
    public int bonusLevelIndex;
    /// <summary>
    /// Required, so a match without boosters needs an empty list.
    /// </summary>
    public required List<PveMetaBoosterType> boosters;
}
