/*
 * Runs the tutorial where the player selects a cue. The client sends the key of the chosen cue,
 * the server tells the client when the tutorial is over, and the state keeps that as a flag.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SelectCueTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetTutorialFinished(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetTutorialFinished();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SelectCue(string cueKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SelectCue(string cueKey);
    }
}

public sealed class ServerContext
{
    public bool isFinished;
}
