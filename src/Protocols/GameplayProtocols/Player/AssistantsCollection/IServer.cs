/*
 * Lets the client mark one assistant as watched, by key, and wait for the server to finish doing
 * so.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsCollection;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string assistantKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string assistantKey);
    }
}
