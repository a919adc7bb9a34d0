/*
 * Holds the player's rewarded ad count, zero unless set.
 */
namespace Common.GameplayProtocols.Player.AdViewsCounter;

public sealed class ServerContext
{
    public int adRewardedCount;
}
