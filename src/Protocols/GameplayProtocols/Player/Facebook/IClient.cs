/*
 * Carries the linked Facebook user id to the client; no message here clears it, as the id is
 * non-null.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Facebook;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetUserId(RpcBatch batch, string userId);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetUserId(string userId);
    }
}
