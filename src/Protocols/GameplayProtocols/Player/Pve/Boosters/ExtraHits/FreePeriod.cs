/*
 * Keeps a client's view of the extra hits free period in step through three calls: activate,
 * prolong and expire.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraHits.FreePeriod;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, DateTime? newExpirationUtc);
        /// <summary>
        /// Despite the name, this passes the new end moment, not a span, so the receiver should
        /// assign it rather than add.
        /// </summary>
        void AddDuration(RpcBatch batch, DateTime? newExpirationUtc);
        void Expire(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(DateTime? newExpirationUtc);
        void AddDuration(DateTime? newExpirationUtc);
        void Expire();
    }
}

public sealed class ServerContext
{
    public DateTime? expirationUtc;
}

public sealed class BoosterConsumeTimerExpiredException() : Exception("Cant consume booster - timer expired");
