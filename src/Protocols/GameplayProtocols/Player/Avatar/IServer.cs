/*
 * Takes the player's avatar choice, by key or from Facebook, as two separate requests; the sender
 * can wait for either to finish.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Avatar;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetKey(string key);
        IAsyncOperation SetFacebook();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetKey(string key);
        IEnumerator SetFacebook();
    }
}
