/*
 * Tracks extra hits tickets and tells a client when their count changes.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraHits.Tickets;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Passes a change, not a total: 3 tickets and a delta of -1 leave 2.
        /// </summary>
        void Update(RpcBatch batch, int amountDelta);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Update(int amountDelta);
    }
}

public sealed class ServerContext
{
    public int amount;
}

public sealed class BoosterConsumeNotEnoughAmountException() : Exception("Cant consume booster - not enough amount");
