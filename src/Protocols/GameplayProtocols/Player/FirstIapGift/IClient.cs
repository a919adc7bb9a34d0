/*
 * Informs the client of changes to its gift: reached, disabled or given another reward. The reward
 * message leaves the reached flag out, so it describes the reward alone.
 */
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FirstIapGift;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetReached(RpcBatch batch);
        void Disable(RpcBatch batch);
        void SetNewReward(RpcBatch batch, IClientGood reward);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetReached();
        void Disable();
        void SetNewReward(IClientGood reward);
    }
}
