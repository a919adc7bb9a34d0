/*
 * Defines what a server may push to a client: each method of the sender has its counterpart of the
 * same name in the receiver.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Sample;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    interface ISender : IRpcSender
    {
        /// <summary>
        /// Goes into the batch given, so there is no operation of its own to wait for.
        /// </summary>
        void AddPoints(RpcBatch batch, int points);
        [NoBatchRpcAllowed]
        IAsyncOperation Stop();
    }

    interface IReceiver : IRpcReceiver
    {
        void AddPoints(int points);
        void Stop();
    }
}
