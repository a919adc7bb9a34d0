/*
 * Attaches a Facebook account by user id and token. OAuth and OpenID take the same two strings, so
 * the method name alone tells the handler which kind of token it got.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Facebook;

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
