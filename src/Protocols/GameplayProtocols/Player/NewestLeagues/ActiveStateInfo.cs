/*
 * Describes a league event in progress or awaiting its result. The outer object holds one nested
 * state, whose runtime type tells the phase; all phases share the event preset key. ActiveState
 * brings the rules and rewards per league, while the two apply states bring the player's outcome.
 */
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.MathHelpers;

namespace Common.GameplayProtocols.Player.NewestLeagues;

public sealed class ActiveStateInfo : BaseStateInfo
{
    public required BaseState state;

    public abstract class BaseState
    {
        public required string eventPresetKey;
    }

    public sealed class ActiveState : BaseState
    {
        public DateTime eventFinishUtc;

        /// <summary>By the index of the league.</summary>
        public required Dictionary<int, League> leagues;

        public sealed class League
        {
            public required PlacesReward[] placesRewards;

            /// <summary>With so many points the player goes up at once.</summary>
            public long? pointsToForceUp;

            /// <summary>
            /// Both ranges may be null, in which case no place leads up or down.
            /// </summary>
            public RangeRaw<long>? upLeaguePlacesRange;
            public RangeRaw<long>? downLeaguePlacesRange;
            public long? divisionCapacity;

            public sealed class PlacesReward
            {
                public required RangeRaw<long> placesRange;
                public required IClientGood[] clientGoods;
            }
        }
    }

    /// <summary>
    /// Left through IServer.ApplyResult; the flags tell the direction, and newLeagueIndex where the
    /// player lands.
    /// </summary>
    public sealed class WaitApplyResultState : BaseState
    {
        public int newLeagueIndex;
        public long resultPlaceNumber;
        public long points;
        public required IClientGood[] clientGoods;
        public bool isUpgrade;
        public bool isDowngrade;
        public bool isForcePromoted;
    }

    /// <summary>
    /// Left through IServer.ApplyForcePromoteResult, a separate call from the ordinary result.
    /// </summary>
    public sealed class WaitApplyForcePromoteResultState : BaseState
    {
        public int newLeagueIndex;
        public long resultPlaceNumber;
        public long points;
        public DateTime eventFinishUtc;
        public required IClientGood[] clientGoods;
    }

    public sealed class WaitFinishingState : BaseState;

    public sealed class EntranceLockedState : BaseState
    {
        public DateTime eventFinishUtc;
    }
}
