/*
 * Declares the server-to-client messages for the potted balls reward. Three of them send a
 * complete state object for the stage they name, and the fourth sends a new loot box.
 */
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.PottedBallsReward;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Brings the counts and the loot box together, so a receiver can replace its state instead
        /// of patching it.
        /// </summary>
        void SetCollectingPottedBalls(RpcBatch batch, ServerContext.CollectingPottedBallsStateContext collectingPottedBallsStateContext);
        void SetConsumeAvailable(RpcBatch batch, ServerContext.ConsumeAvailableStateContext consumeAvailableStateContext);
        void SetWaitUntilRefresh(RpcBatch batch, ServerContext.WaitUntilRefreshContext waitUntilRefreshContext);
        /// <summary>
        /// LootBoxClientGood is the type of GoodStateContext.lootBoxGood.
        /// </summary>
        void SetNewReward(RpcBatch batch, LootBoxClientGood lootBoxClientGood);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetCollectingPottedBalls(ServerContext.CollectingPottedBallsStateContext collectingPottedBallsStateContext);
        void SetConsumeAvailable(ServerContext.ConsumeAvailableStateContext consumeAvailableStateContext);
        void SetWaitUntilRefresh(ServerContext.WaitUntilRefreshContext waitUntilRefreshContext);
        void SetNewReward(LootBoxClientGood lootBoxClientGood);
    }
}
