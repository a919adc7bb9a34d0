/*
 * Pairs the two thresholds for unlocking a club, and ServerContext keeps an array of these
 * entries.
 */
namespace Common.GameplayProtocols.Player.ClubUnlocking;

public sealed class ClubConfig
{
    public int totalClubPointsToUnlock;
    public int cuesCollectionLevelToUnlock;
}
