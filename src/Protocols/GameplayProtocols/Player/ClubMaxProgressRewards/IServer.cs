/*
 * Claims the rewards of one club. The goods applied come back as an array, which the receiver
 * hands over through result, as a coroutine cannot return it.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMaxProgressRewards;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> Collect(int clubIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Collect(RpcResult<IAppliedGood[]> result, int clubIndex);
    }
}
