using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Pve;

/// <summary>A reward for each episode, which is earned step by step and collected by hand.</summary>
public abstract class EpisodeRewardsContext
{
    /// <summary>By the key of the episode.</summary>
    public required Dictionary<string, Reward> rewards;

    public bool available;

    public sealed class Reward
    {
        public required IClientGood good;
        public State state;
        public required Progress progress;

        public enum State
        {
            Locked = 0,
            InProgress = 1,
            ReadyToCollect = 2,
            Collected = 3,
        }

        public sealed class Progress
        {
            public int current;
            public int target;
        }
    }
}
