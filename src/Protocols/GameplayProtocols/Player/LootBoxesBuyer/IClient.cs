/*
 * Declares the call that gives the client a new array of loot box sales, each with its good and
 * price.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LootBoxesBuyer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Refresh(RpcBatch batch, LootBoxesSaleServerContext[] lootBoxSales);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Refresh(LootBoxesSaleServerContext[] lootBoxSales);
    }
}
