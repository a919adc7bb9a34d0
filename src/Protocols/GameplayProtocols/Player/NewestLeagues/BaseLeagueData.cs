/*
 * Holds the leaderboard shared by the top league and current league answers, with the member rows
 * nested inside it. The Nickname here is its own type, not the matchmaking one.
 */
namespace Common.GameplayProtocols.Player.NewestLeagues;

public abstract class BaseLeagueData
{
    public required LeaderBoard leaderBoard;

    public sealed class LeaderBoard
    {
        public required MemberData[] membersData;
        public int leagueIndex;

        public sealed class MemberData
        {
            public required Nickname nickname;
            public required Avatar avatar;
            public int accountLevelIndex;
            public long points;
            /// <summary>
            /// Compared with CurrentLeagueData.currentPlayerId, this tells which row is the
            /// player's own.
            /// </summary>
            public long playerId;
            public bool isForcePromoted;

            public sealed class Nickname
            {
                public required string text;
                public bool isPremium;
            }

            public sealed class Avatar
            {
                public string? key;
                public bool facebook;
                public int frameIndex;
                public string? vipBrawlCrownKey;
            }
        }
    }
}
