/*
 * Tracks the avatars a player owns and those not yet looked at. IClient adds an owned avatar by
 * key, and IServer marks avatars as watched.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Takes an array, so several avatars can be marked in one request.
        /// </summary>
        IAsyncOperation SetWatched(string[] avatarKeys);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string[] avatarKeys);
    }
}

public sealed class ServerContext
{
    public required List<string> ownedAvatarKeys;
    public required List<string> unwatchedAvatarKeys;
}
