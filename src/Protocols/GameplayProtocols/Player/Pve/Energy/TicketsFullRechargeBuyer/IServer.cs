/*
 * Lets a client buy the full energy refill; Buy returns no value, so success shows as plain
 * completion.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Energy.TicketsFullRechargeBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Buy();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Buy();
    }
}
