/*
 * Links a player to a Facebook account. The client attaches with a user id and a token, by OAuth
 * or OpenID, and the client protocol carries the linked id back.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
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

/// <summary>
/// Marks the whole protocol, since both attach calls carry a token.
/// </summary>
[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation AttachWithOAuth(string userId, string token);
        IAsyncOperation AttachWithOpenId(string userId, string token);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator AttachWithOAuth(string userId, string token);
        IEnumerator AttachWithOpenId(string userId, string token);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null while no account is linked.
    /// </summary>
    public string? userId;
}
