using System.Runtime.CompilerServices;
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Pve;

/// <summary>A reward for each episode, which is earned step by step and collected by hand.</summary>
public abstract class EpisodeRewardsContext<TReward> where TReward : IEpisodeReward
{
    /// <summary>By the key of the episode.</summary>
    public required Dictionary<string, TReward> rewards;

    public bool available;
}

/// <summary>The reward for an episode's levels or for its balls. The two are alike, but cross the wire under names of their own.</summary>
public interface IEpisodeReward
{
    IClientGood good { get; set; }
    EpisodeRewardState state { get; set; }
    BaseEpisodeRewardProgress progress { get; }
}

public enum EpisodeRewardState
{
    Locked = 0,
    InProgress = 1,
    ReadyToCollect = 2,
    Collected = 3,
}

/// <typeparam name="TState">Has the values of <see cref="EpisodeRewardState"/>.</typeparam>
public abstract class BaseEpisodeReward<TState, TProgress> : IEpisodeReward where TState : struct, Enum where TProgress : BaseEpisodeRewardProgress, new()
{
    public IClientGood good = null!;
    public TState state;
    public TProgress progress = new();

    IClientGood IEpisodeReward.good { get => good; set => good = value; }

    EpisodeRewardState IEpisodeReward.state
    {
        get => Unsafe.BitCast<TState, EpisodeRewardState>(state);
        set => state = Unsafe.BitCast<EpisodeRewardState, TState>(value);
    }

    BaseEpisodeRewardProgress IEpisodeReward.progress => progress;
}

public abstract class BaseEpisodeRewardProgress
{
    public int current;
    public int target;
}
