/*
 * Warns the client that the server will stop at a given UTC time, and whether with a redirect.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ServerDelayedStopNotifier;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Takes no batch and returns an operation, so the caller can wait for this one call.
        /// </summary>
        [NoBatchRpcAllowed]
        IAsyncOperation SetServerDelayedStop(DateTime stopUtc, bool isStopWithRedirect);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetServerDelayedStop(DateTime stopUtc, bool isStopWithRedirect);
    }
}
