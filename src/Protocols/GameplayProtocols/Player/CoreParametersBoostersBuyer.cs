/*
 * Defines buying booster packs for hard currency. ServerContext lists the sales, each with one
 * booster key and several packs, and Buy picks a pack by two indexes. The result is the good that
 * was applied.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CoreParametersBoostersBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends positions instead of a booster key or price, so both sides must hold the sales and
        /// packs in the same order.
        /// </summary>
        IAsyncOperation<CoreParametersBoosterAppliedGood> Buy(int slotIndex, int packIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// An IEnumerator cannot return a value to its caller, so the applied good is handed back
        /// through result.
        /// </summary>
        IEnumerator Buy(RpcResult<CoreParametersBoosterAppliedGood> result, int slotIndex, int packIndex);
    }
}

public sealed class ServerContext
{
    public required CoreParametersBoostersSaleServerContext[] coreParametersBoostersSales;
}

public sealed class CoreParametersBoostersSaleServerContext
{
    public required string boosterKey;
    public required BoosterPack[] packs;

    public sealed class BoosterPack
    {
        /// <summary>
        /// Number of boosters in this pack, which the one price covers as a whole.
        /// </summary>
        public int count;
        public required HardCurrencyClientPrice hardCurrencyPrice;
    }
}
