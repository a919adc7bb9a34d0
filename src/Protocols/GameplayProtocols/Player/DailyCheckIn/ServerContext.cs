/*
 * Models check-in as one of two states, so reward lines exist only when the feature is available.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.DailyCheckIn;

public sealed class ServerContext
{
    /// <summary>
    /// Test the concrete type first; the base class carries no fields of its own.
    /// </summary>
    public required BaseState state;

    public abstract class BaseState;

    public sealed class UnavailableState : BaseState
    {
        public int requiredClubIndex;
    }

    public sealed class AvailableState : BaseState
    {
        public DateTime? nextRefreshUtc;
        public required Reward[] minorRewards;
        public required Reward[] majorRewards;
        public bool isWatched;
    }

    public sealed class Reward
    {
        public RewardState rewardState;
        public required IClientGood[] goods;
    }
}
