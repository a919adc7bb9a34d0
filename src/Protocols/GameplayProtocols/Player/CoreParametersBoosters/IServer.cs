/*
 * Declares the request that marks a booster as watched. The sender can wait on the returned
 * operation, and the receiver runs as an IEnumerator that may take several steps.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CoreParametersBoosters;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string boosterKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string boosterKey);
    }
}
