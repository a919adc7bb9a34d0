/*
 * Lets a client enter a match by ad or use up an excess token; both calls take no arguments and
 * return no value, just completion.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Energy.MatchFreeAdEntry;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation EnterMatch();
        IAsyncOperation ConsumeExcessiveToken();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator EnterMatch();
        IEnumerator ConsumeExcessiveToken();
    }
}
