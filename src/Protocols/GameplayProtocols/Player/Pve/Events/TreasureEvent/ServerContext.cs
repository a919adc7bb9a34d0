/*
 * Holds the treasure event as one state object whose type tells the stage. The three running types
 * share the end time, progress, rewards and event key, and two of them are also marked as
 * IResultState.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Pve.Events.TreasureEvent;

public sealed class ServerContext
{
    /// <summary>
    /// Null means that no state is set, which differs from InactiveState.
    /// </summary>
    public IState? state;

    public interface IState;

    public interface IResultState;

    public sealed class InactiveState : IState;

    public abstract class BaseRunningState : IState
    {
        public DateTime eventEndUtc;
        public required Progress progress;
        public required Reward[] rewards;
        public required string eventKey;
        public bool infoWatched;
    }

    public sealed class ProgressState : BaseRunningState;

    public sealed class LastChanceState : BaseRunningState, IResultState;

    public sealed class FinishedState : BaseRunningState, IResultState;

    public sealed class Progress
    {
        /// <summary>With so many points the event is complete.</summary>
        public int totalPoints;

        public int points;

        /// <summary>In the order in which they were reached.</summary>
        public required List<int> uncollectedRewardsIndexes;

        public int lastWatchedTokensPreview;
        public int lastWatchedTokensProgress;
    }

    public sealed class Reward
    {
        /// <summary>
        /// A threshold in points, to be compared with Progress.points.
        /// </summary>
        public int unlockPoints;
        public required IClientGood good;
    }
}
