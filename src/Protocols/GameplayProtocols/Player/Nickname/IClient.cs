/*
 * Declares the server-to-client nickname message, whose sending side adds an RpcBatch to the
 * argument that the receiving side gets.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Nickname;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void NicknameChanged(RpcBatch batch, string nickname);
    }

    public interface IReceiver : IRpcReceiver
    {
        void NicknameChanged(string nickname);
    }
}
