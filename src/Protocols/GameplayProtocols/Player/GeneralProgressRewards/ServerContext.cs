/*
 * Holds the reward track and the highest points reached. Whether a reward is available is told by
 * its class, and only an available one can be marked as collected.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.GeneralProgressRewards;

public sealed class ServerContext
{
    /// <summary>By rising points.</summary>
    public required BaseReward[] rewards;

    public int maxAchievedPoints;

    public abstract class BaseReward
    {
        public int requiredPoints;
        public required IClientGood good;
    }

    public sealed class UnavailableReward : BaseReward;

    public sealed class AvailableReward : BaseReward
    {
        public bool isCollected;
    }
}
