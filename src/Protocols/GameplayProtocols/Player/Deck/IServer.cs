/*
 * Requests a change to one deck choice at a time. The operations complete without a value, so a
 * caller learns that the request ended, not what the deck now holds. Clearing the booster is a
 * separate call because the select call takes a non-null key.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Deck;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SelectCue(string cueKey);
        IAsyncOperation SelectAssistant(string assistantKey);
        IAsyncOperation SelectCoreParametersBooster(string coreParametersBoosterKey);
        IAsyncOperation UnselectCoreParametersBooster();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SelectCue(string cueKey);
        IEnumerator SelectAssistant(string assistantKey);
        IEnumerator SelectCoreParametersBooster(string coreParametersBoosterKey);
        IEnumerator UnselectCoreParametersBooster();
    }
}
