/*
 * Declares the purchase request for a booster pack, chosen by slot and pack index. The sender
 * waits for the applied good, while the receiver, being an IEnumerator, delivers it through
 * RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CoreParametersBoostersBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<CoreParametersBoosterAppliedGood> Buy(int slotIndex, int packIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Buy(RpcResult<CoreParametersBoosterAppliedGood> result, int slotIndex, int packIndex);
    }
}
