/*
 * Lets the client ask the server to finish the tutorial; the sender can wait for completion but
 * gets no value back.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SelectAssistantTutorial;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation FinishTutorial();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator FinishTutorial();
    }
}
