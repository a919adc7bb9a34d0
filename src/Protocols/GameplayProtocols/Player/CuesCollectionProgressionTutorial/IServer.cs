/*
 * Declares the argument-free Watch request: the caller gets an operation to wait on, and the
 * handler runs as an enumerator with no result.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCollectionProgressionTutorial;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Watch();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Watch();
    }
}
