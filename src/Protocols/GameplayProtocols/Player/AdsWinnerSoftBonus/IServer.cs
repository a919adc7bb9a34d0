/*
 * Lets the player take or turn down the bonus. Apply yields the soft currency good that was
 * applied, which the receiver hands back through RpcResult; Reject yields no value.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AdsWinnerSoftBonus;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<SoftCurrencyAppliedGood> Apply();
        IAsyncOperation Reject();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Apply(RpcResult<SoftCurrencyAppliedGood> result);
        IEnumerator Reject();
    }
}
