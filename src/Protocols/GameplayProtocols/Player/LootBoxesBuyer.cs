/*
 * Declares the sale of loot boxes for hard currency. ServerContext and Refresh both carry the
 * complete array of sales, and Buy names a slot and returns the loot box applied.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LootBoxesBuyer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends an array with no slot numbers in it, so it cannot mark a change to a single slot.
        /// </summary>
        void Refresh(RpcBatch batch, LootBoxesSaleServerContext[] lootBoxSales);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Refresh(LootBoxesSaleServerContext[] lootBoxSales);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends no price or good, so the server has to find both from the slot index.
        /// </summary>
        IAsyncOperation<LootBoxAppliedGood> Buy(int slotIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Buy(RpcResult<LootBoxAppliedGood> result, int slotIndex);
    }
}

public sealed class ServerContext
{
    public required LootBoxesSaleServerContext[] lootBoxSales;
}

public sealed class LootBoxesSaleServerContext
{
    public required LootBoxClientGood lootBoxGood;
    public required HardCurrencyClientPrice hardCurrencyPrice;
}
