/*
 * Declares the client's calls to refill the cue and to set automatic charging. The sender receives
 * a TransactionId through its operation; the receiver's handler supplies it through RpcResult, as
 * it returns an IEnumerator.
 */
using System.Collections;
using Common.Matchmaking.Protocols.Common;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.CueCharge;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<TransactionId> Refill();
        IAsyncOperation<TransactionId> SetAutoChargeEnabled(bool value);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Refill(RpcResult<TransactionId> result);
        IEnumerator SetAutoChargeEnabled(RpcResult<TransactionId> result, bool value);
    }
}
