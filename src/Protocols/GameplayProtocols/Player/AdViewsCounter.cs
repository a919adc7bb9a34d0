/*
 * Pushes the player's count of rewarded ads to the client.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AdViewsCounter;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AdRewardedChanged(RpcBatch batch, int adRewardedCount);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// Receives the count itself rather than a delta, so a repeated call does no harm to the
        /// total.
        /// </summary>
        void AdRewardedChanged(int adRewardedCount);
    }
}

public sealed class ServerContext
{
    public int adRewardedCount;
}
