/*
 * Handles the hints that teach calling a pocket, for the 8 ball alone and for all balls. The
 * server tells the client whether each hint is available, and the client reports each showing
 * back. ServerContext holds the same two availability flags as a starting state.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMatchCallingPocketTutorials;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetCalling8BallHintAvailable(RpcBatch batch, bool isAvailable);
        void SetCallingAllBallsHintAvailable(RpcBatch batch, bool isAvailable);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetCalling8BallHintAvailable(bool isAvailable);
        void SetCallingAllBallsHintAvailable(bool isAvailable);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Carries no number, as one call stands for one showing; a repeated call counts as
        /// another.
        /// </summary>
        IAsyncOperation IncrementCallingAllBallsHintShown();
        IAsyncOperation IncrementCalling8BallHintShown();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator IncrementCallingAllBallsHintShown();
        IEnumerator IncrementCalling8BallHintShown();
    }
}

public sealed class ServerContext
{
    public bool isCalling8BallAvailable;
    public bool isCallingAllBallsAvailable;
}
