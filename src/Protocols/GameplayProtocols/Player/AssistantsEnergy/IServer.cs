/*
 * Lets the client ask for an assistant to be recharged, naming the assistant and the place of the
 * request; the call yields completion but no value.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsEnergy;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Recharge(string assistantKey, RechargePlaces rechargePlace);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Recharge(string assistantKey, RechargePlaces rechargePlace);
    }
}
