/*
 * Describes the event as the client sees it. The state is one of several subclasses, and each
 * field sits on the subclass it is valid for, so readers must switch on the type before they can
 * reach prices, rewards or the match.
 */
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public sealed class ServerContext
{
    public BaseStateInfo? state;
    public int clubPointsToUnlock;
    public string? currentCrownKey;

    /// <summary>Of the events to come.</summary>
    public required DateTime[] eventStartUtcs;

    public abstract class BaseStateInfo;

    public sealed class InactiveStateInfo : BaseStateInfo
    {
        public required BaseState state;

        /// <summary>
        /// Tells the reasons for inactivity apart: locked, awaiting a start, or no events.
        /// </summary>
        public abstract class BaseState;

        public sealed class LockedState : BaseState
        {
            public int clubPointsToUnlock;
            public bool hasActiveEvent;
        }

        public sealed class AwaitingEventStartState : BaseState
        {
            public DateTime eventStartUtc;
        }

        public sealed class NoEventsState : BaseState;
    }

    public sealed class ActiveStateInfo : BaseStateInfo
    {
        public required IapClientPrice passIapPrice;
        public int freeAttemptsCount;
        public DateTime eventFinishUtc;
        public bool isPassPurchased;
        /// <summary>
        /// Null when there is no match under way.
        /// </summary>
        public Match? currentMatch;
        public required Reward[] rewards;

        public sealed class Match
        {
            public required string searchToken;
        }
    }

    /// <summary>
    /// The bound is inclusive and no lower one is stored: with bounds 1 and 3, place 2 misses the
    /// first reward and fits the second.
    /// </summary>
    public sealed class Reward
    {
        /// <summary>The last place that still gets this reward.</summary>
        public long maxPlaceNumber;
    }

    public sealed class WaitApplyResultStateInfo : BaseStateInfo
    {
        public required Reward[] rewards;
    }

    public sealed class SummingUpStateInfo : BaseStateInfo;
}
