/*
 * Runs a soft currency bonus offered for an ad. IClient switches the offer on with its reward or
 * off again, and IServer lets the player apply or reject it. The state is told by the runtime type
 * of BaseContext: the active one has a reward, the inactive one has nothing.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AdsWinnerSoftBonus;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ActiveContext activeContext);
        void Deactivate(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ActiveContext activeContext);
        void Deactivate();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<SoftCurrencyAppliedGood> Apply();
        IAsyncOperation Reject();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// An iterator cannot return a value, so the applied good goes back to the caller through
        /// result.
        /// </summary>
        IEnumerator Apply(RpcResult<SoftCurrencyAppliedGood> result);
        IEnumerator Reject();
    }
}

public sealed class ServerContext
{
    public required string placementId;
    public required BaseContext context;
}

public class BaseContext;

public sealed class InactiveContext : BaseContext;

public sealed class ActiveContext : BaseContext
{
    public required SoftCurrencyClientGood reward;
}
