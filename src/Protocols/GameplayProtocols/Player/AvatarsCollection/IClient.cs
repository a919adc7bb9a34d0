/*
 * Tells the client, within a batch, that the player now owns the avatar with the given key.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AvatarsCollection;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddOwnedAvatar(RpcBatch batch, string avatarKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddOwnedAvatar(string avatarKey);
    }
}
