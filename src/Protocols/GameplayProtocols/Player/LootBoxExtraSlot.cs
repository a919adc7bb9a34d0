/*
 * Declares the extra loot box slot offer: the client is told when it turns active or inactive, and
 * the server is told to apply or reject it. ServerContext gives the same active state along with a
 * placement id.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LootBoxExtraSlot;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetActivated(RpcBatch batch);
        void SetDeactivated(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetActivated();
        void SetDeactivated();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Yields a cue good specifically, while Reject yields nothing but completion.
        /// </summary>
        IAsyncOperation<CueAppliedGood> Apply();
        IAsyncOperation Reject();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Apply(RpcResult<CueAppliedGood> result);
        IEnumerator Reject();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// The state that SetActivated and SetDeactivated report as changes.
    /// </summary>
    public bool isActive;
    public required string placementId;
}
