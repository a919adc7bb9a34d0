/*
 * Sends the key of the cue chosen in the tutorial; the receiver handles it as a coroutine and
 * returns no value.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SelectCueTutorial;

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
