using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Pve.Events;

/// <summary>What the likes and the treasure have in common: points that unlock a line of rewards. Their records cross the wire under names of their own.</summary>
public abstract class RewardLineContext
{
    public interface ILastChanceState;

    public interface IFinishedState;

    public abstract class RunningState
    {
        public DateTime eventEndUtc;
        public BaseProgress progress = null!;
        public BaseReward[] rewards = [];
        public string eventKey = "";

        /// <summary>The player has looked at the event since it began.</summary>
        public bool watched;
    }

    public abstract class BaseProgress
    {
        /// <summary>With so many points the event is complete.</summary>
        public int totalPoints;

        public int points;

        /// <summary>In the order in which they were reached.</summary>
        public List<int> uncollectedRewardsIndexes = [];

        public int lastWatchedTokensPreview;
        public int lastWatchedTokensProgress;
    }

    public abstract class BaseReward
    {
        public int unlockPoints;
        public IClientGood good = null!;
    }
}
