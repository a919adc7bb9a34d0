/*
 * Lets the client report a message as watched; the call completes without data, so only the id
 * travels.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.InfoMessages;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Watch(string messageId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Watch(string messageId);
    }
}
