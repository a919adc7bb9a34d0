/*
 * Tells the client which avatar is in use: a keyed one, or the Facebook one, which needs no key.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Avatar;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetKey(RpcBatch batch, string key);
        void SetFacebook(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetKey(string key);
        void SetFacebook();
    }
}
