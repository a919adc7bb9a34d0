/*
 * Handles entering a match for an ad instead of energy. ServerContext holds the readiness and the
 * ad placement; the server pushes readiness changes through UpdateState, and the client calls
 * EnterMatch or ConsumeExcessiveToken.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Energy.MatchFreeAdEntry;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Replaces the state alone; placementId is not sent again, so the receiver keeps the one
        /// it has.
        /// </summary>
        void UpdateState(RpcBatch batch, ServerContext.IState state);
    }

    public interface IReceiver : IRpcReceiver
    {
        void UpdateState(ServerContext.IState state);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation EnterMatch();
        IAsyncOperation ConsumeExcessiveToken();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator EnterMatch();
        IEnumerator ConsumeExcessiveToken();
    }
}

public sealed class ServerContext
{
    public required IState state;
    public required string placementId;

    public interface IState;

    public sealed class ReadyState : IState;

    public sealed class UnreadyState : IState;
}
