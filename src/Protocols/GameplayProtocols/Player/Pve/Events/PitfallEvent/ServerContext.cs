/*
 * Holds the pitfall event as one state object whose type tells the stage. The reward is known from
 * ReadyToStartState on, and the running states add the end time, progress and competitors.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Pve.Events.PitfallEvent;

public sealed class ServerContext
{
    /// <summary>
    /// Null means that no state is set, which differs from InactiveState.
    /// </summary>
    public IState? state;

    public interface IState;

    public sealed class InactiveState : IState;

    public class BaseRewardInfoState : IState
    {
        public required Reward reward;
    }

    public sealed class ReadyToStartState : BaseRewardInfoState
    {
        /// <summary>Until then the player may start the event.</summary>
        public DateTime slotEndUtc;

        /// <summary>
        /// Stands here as well as in Progress, since Progress exists only in the running states.
        /// </summary>
        public int maxWinstreak;
    }

    public abstract class BaseRunningState : BaseRewardInfoState
    {
        public DateTime eventEndUtc;
        public required Progress progress;
        public required Competitors competitors;
        public bool infoWatched;
    }

    public sealed class ProgressState : BaseRunningState;

    public sealed class LastChanceState : BaseRunningState
    {
        /// <summary>
        /// FinishedState declares its own field of this name and is not a LastChanceState, so test
        /// for both types to read the outcome.
        /// </summary>
        public bool won;
    }

    public sealed class FinishedState : BaseRunningState
    {
        public bool won;
    }

    public sealed class Progress
    {
        public int maxWinstreak;
        public int winstreak;
    }

    public sealed class Reward
    {
        public required HardCurrencyClientGood good;
    }

    public sealed class Competitors
    {
        /// <summary>How many are left at each length of the streak.</summary>
        public required List<int> totalBotsQuantitiesByWinstreak;

        public required List<Member> members;
    }

    public sealed class Member
    {
        public int playerIndex;
        public required Avatar avatar;

        public sealed class Avatar
        {
            public string? key;
            public bool facebook;
            public int frameIndex;
        }
    }
}
