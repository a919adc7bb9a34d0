/*
 * Lets the player shorten a loot box unlock through ads: the client is told when the option goes
 * on or off, and asks the server for the skip.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SlotLootBoxesAdsTimeSkipper;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch);
        void Deactivate(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate();
        void Deactivate();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Names no slot, so the receiver has to work out which one is current.
        /// </summary>
        IAsyncOperation SkipCurrentSlotUnlockTimeByAds();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SkipCurrentSlotUnlockTimeByAds();
    }
}

public sealed class ServerContext
{
    public bool isActive;
    public required string adsTimeSkipPlacementId;
}
