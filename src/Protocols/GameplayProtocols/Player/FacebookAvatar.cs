/*
 * Sends the client a new Facebook avatar address; the string is non-null, so this message cannot
 * express its removal.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FacebookAvatar;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetAvatarUrl(RpcBatch batch, string avatarUrl);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetAvatarUrl(string avatarUrl);
    }
}
