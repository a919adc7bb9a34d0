/*
 * Groups the club-unlocking state: fixed settings per club, the club that can be unlocked now, and
 * how far each condition was watched.
 */
namespace Common.GameplayProtocols.Player.ClubUnlocking;

public sealed class ServerContext
{
    public required ClubConfig[] clubConfigs;
    /// <summary>
    /// Null means that there is no club to unlock.
    /// </summary>
    public UnlockableClub? unlockableClub;

    /// <summary>By the index of the club.</summary>
    public required Dictionary<int, string[]> droppableCues;

    /// <summary>
    /// Kept apart from the collection-level index because each condition has its own setter
    /// message.
    /// </summary>
    public int ratingConditionWatchedMaxClubIndex;
    public int cuesCollectionLevelConditionWatchedMaxClubIndex;
}
