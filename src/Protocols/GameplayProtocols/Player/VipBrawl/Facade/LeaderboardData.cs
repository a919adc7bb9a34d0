/*
 * Snapshot of the leaderboard, with the top players' display data kept apart from the local
 * player's own standing, so the latter is present even when that player is outside the top list.
 */
namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public sealed class LeaderboardData
{
    /// <summary>
    /// Entries hold no place number, unlike currentPlayer.
    /// </summary>
    public required PlayerData[] topPlayers;
    public required CurrentPlayerData currentPlayer;
    public int maxTopPlayersCount;

    public sealed class PlayerData
    {
        public required Nickname nickname;
        public required Avatar avatar;
        public int accountLevelIndex;
        public int leagueIndex;
        public long winsCount;
    }

    public sealed class CurrentPlayerData
    {
        public long placeNumber;
        public long winsCount;
    }

    public sealed class Nickname
    {
        public required string text;
        public bool isPremium;
    }

    public sealed class Avatar
    {
        /// <summary>
        /// Null is allowed, so display code needs a fallback.
        /// </summary>
        public string? key;
        public bool facebook;
        public int frameIndex;
        public string? vipBrawlCrownKey;
    }
}
