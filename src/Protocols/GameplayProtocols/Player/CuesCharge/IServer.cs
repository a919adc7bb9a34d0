/*
 * Declares the charge requests sent to the server. Each one names the cue and the place the
 * request came from, and returns no data beyond completion. New values therefore have to reach the
 * client by the messages of IClient.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCharge;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation ChargeUp(string cueKey, RechargePlaces rechargePlace);
        IAsyncOperation SetAutoChargeUp(string cueKey, bool isAutoCharge, RechargePlaces rechargePlace);
        IAsyncOperation ConsumeCharge(string cueKey, RechargePlaces rechargePlace);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ChargeUp(string cueKey, RechargePlaces rechargePlace);
        IEnumerator SetAutoChargeUp(string cueKey, bool isAutoCharge, RechargePlaces rechargePlace);
        IEnumerator ConsumeCharge(string cueKey, RechargePlaces rechargePlace);
    }
}
