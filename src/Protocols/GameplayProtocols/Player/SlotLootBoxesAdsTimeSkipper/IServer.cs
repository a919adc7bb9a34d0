/*
 * Asks for an ad-based skip of the current slot's unlock time; no slot is named, so the receiver
 * must find it.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SlotLootBoxesAdsTimeSkipper;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SkipCurrentSlotUnlockTimeByAds();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SkipCurrentSlotUnlockTimeByAds();
    }
}
