/*
 * Holds the UTC end of free ball removal; null means none set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.BallRemoval.FreePeriod;

public sealed class ServerContext
{
    public DateTime? expirationUtc;
}
