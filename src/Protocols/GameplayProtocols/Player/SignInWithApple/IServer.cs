/*
 * Sends an Apple user id and token to be attached to the player. The interface is marked Secret as
 * a whole, and the call returns no data.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SignInWithApple;

[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Attach(string userId, string token);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Attach(string userId, string token);
    }
}
