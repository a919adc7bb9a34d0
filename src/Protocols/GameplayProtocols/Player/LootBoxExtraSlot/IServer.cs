/*
 * Declares the player's two answers to the extra slot offer, of which Apply hands back a cue good
 * and Reject nothing.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LootBoxExtraSlot;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<CueAppliedGood> Apply();
        IAsyncOperation Reject();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Apply(RpcResult<CueAppliedGood> result);
        IEnumerator Reject();
    }
}
