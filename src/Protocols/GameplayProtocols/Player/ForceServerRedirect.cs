/*
 * Defines one call that activates a server redirect; it takes no batch, and its sender can await
 * the completion.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ForceServerRedirect;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        [NoBatchRpcAllowed]
        IAsyncOperation Activate();
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate();
    }
}
