/*
 * Holds the top rewards of each club and how far the player has come with them, as two lists of
 * indexes into clubRewards.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.ClubMaxProgressRewards;

public sealed class ServerContext
{
    /// <summary>By the index of the club.</summary>
    public required Rewards[] clubRewards;

    public required List<int> reachedClubIndexes;
    public required List<int> collectedClubIndexes;

    public sealed class Rewards
    {
        public required AvatarClientGood avatar;
    }
}
