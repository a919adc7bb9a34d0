/*
 * Snapshot of a player's win streak. The state hierarchy first splits off disabled and
 * unavailable, then separates an empty schedule from states with a known win streak, and places
 * the running data in ActiveState alone.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.WinStreakCore;

public sealed class ServerContext
{
    public Match? currentMatch;
    public required BaseState currentState;
    public int minimumRequiredClubPoints;

    public sealed class Match
    {
        public required string winStreakKey;
    }

    public abstract class BaseState;

    public sealed class DisabledState : BaseState;

    public sealed class UnavailableState : BaseState;

    /// <summary>
    /// Can be instantiated itself, so matching on the subclasses alone does not cover every value.
    /// </summary>
    public class BaseAvailableState : BaseState;

    public sealed class EmptyScheduleState : BaseAvailableState;

    public abstract class BaseKnownState : BaseAvailableState
    {
        public required string winStreakKey;
    }

    public sealed class UpcomingState : BaseKnownState
    {
        public DateTime startUtc;
    }

    public sealed class ActiveState : BaseKnownState
    {
        /// <summary>
        /// The key that IServer requests expect, distinct from the inherited winStreakKey.
        /// </summary>
        public required string scheduleKey;
        public DateTime finishUtc;
        public bool isStartMenuWatched;
        public required StagesReward stagesReward;
        public int streakCount;
        public int maxStreakCount;
        public int maxLives;
        public int currentLives;
        public required HardCurrencyClientPrice attemptHardPrice;
        /// <summary>
        /// Null when no later win streak is to be announced.
        /// </summary>
        public UpcomingState? nextNotificationWinStreak;

        public sealed class StagesReward
        {
            public required BaseReward[] rewards;

            /// <summary>
            /// Has no members; status is told by the implementing type.
            /// </summary>
            public interface IState;

            public sealed class LockedState : IState;

            public sealed class ReadyToCollectState : IState;

            public sealed class CollectedState : IState;

            public abstract class BaseReward
            {
                public required IState state;
                public required string rewardKey;
            }

            public sealed class BasicReward : BaseReward
            {
                public required IClientGood clientGood;
            }

            /// <summary>
            /// Shares one state among its goods, so they cannot be collected separately.
            /// </summary>
            public sealed class MultiReward : BaseReward
            {
                public required IClientGood[] clientGoods;
            }
        }
    }
}
