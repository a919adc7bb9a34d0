/*
 * Describes a player's league state as one of two subclasses of a common base. The unavailable one
 * says how many total club points are required; the available one holds members, scores, rewards
 * and progress flags.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Leagues;

public sealed class ServerContext
{
    /// <summary>
    /// May be null, so check that before testing for a subclass.
    /// </summary>
    public BaseLeagueContext? leagueContext;

    /// <summary>
    /// Can be instantiated itself, so a switch over the subclasses needs a default branch.
    /// </summary>
    public class BaseLeagueContext;

    public sealed class UnavailableLeagueContext : BaseLeagueContext
    {
        public int requiredTotalClubPoints;
    }

    public sealed class AvailableLeagueContext : BaseLeagueContext
    {
        public required MemberContext[] members;
        public DateTime leagueFinishUtc;
        public bool leagueFinished;
        /// <summary>
        /// Held apart from members, so a change to one does not reach the other by itself.
        /// </summary>
        public required Score playerScore;
        public int initialPlayerSortingOrder;
        public int leagueIndex;

        /// <summary>By the index of the place.</summary>
        public required Reward[] placeRewards;

        /// <summary>By the index of the league.</summary>
        public required Reward[] topLeaguesRewards;

        public int upLeaguePositions;
        public int downLeaguePositions;
        public bool lateJoin;
        /// <summary>
        /// A plain bool that defaults to false, so leaving it unset describes a league still being
        /// created.
        /// </summary>
        public bool creationCompleted;

        public sealed class Reward
        {
            public required IClientGood[] goods;
        }

        public sealed class Score
        {
            public long value;
            public DateTime changedUtc;
        }

        /// <summary>
        /// A member's changeable part without nickname, avatar or initial sorting order.
        /// </summary>
        public sealed class MemberUpdateData
        {
            public required Score score;
            public int levelIndex;
        }

        public sealed class MemberContext
        {
            public required NickName nickName;
            public required Avatar avatar;
            public int levelIndex;
            public required Score score;
            public int initialSortingOrder;

            public sealed class Avatar
            {
                /// <summary>
                /// Nullable, unlike a member's name, so handle its absence.
                /// </summary>
                public string? key;
                public bool facebook;
                public int frameIndex;
            }

            public sealed class NickName
            {
                public required string name;
                public bool premium;
            }
        }
    }
}
