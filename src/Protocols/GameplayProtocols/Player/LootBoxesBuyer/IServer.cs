/*
 * Declares the purchase of a loot box by slot index, with the applied loot box handed back through
 * the result object.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LootBoxesBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<LootBoxAppliedGood> Buy(int slotIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Buy(RpcResult<LootBoxAppliedGood> result, int slotIndex);
    }
}
