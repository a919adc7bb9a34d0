/*
 * Holds a player's current search and match, each nullable and each a family of subclasses. Club
 * variants carry a club index, and two match variants carry a match action id.
 */
namespace Common.GameplayProtocols.Player.MatchFinder;

public sealed class ServerContext
{
    public BaseMatchInfo? matchInfo;
    public BaseSearchInfo? searchInfo;

    /// <summary>The last match is settled and the player has not yet confirmed it.</summary>
    public bool needNotifyCluster;

    public abstract class BaseSearchInfo
    {
        public required string searchToken;
        /// <summary>
        /// Stays false until set, so a recorded search need not have been sent.
        /// </summary>
        public bool requestSent;
    }

    public sealed class ClubMatchSearchInfo : BaseSearchInfo
    {
        public int clubIndex;
    }

    public sealed class VipBrawlSearchInfo : BaseSearchInfo;

    public abstract class BaseMatchInfo
    {
        public required string searchToken;
        public long matchId;
    }

    public sealed class ClubMatchInfo : BaseMatchInfo
    {
        public int clubIndex;
    }

    public sealed class VipBrawlMatchInfo : BaseMatchInfo
    {
        public required string matchActionId;
    }

    /// <summary>
    /// Has no matching search info subclass.
    /// </summary>
    public sealed class WinStreakMatchInfo : BaseMatchInfo
    {
        public required string matchActionId;
    }
}
