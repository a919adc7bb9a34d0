/*
 * Holds the UTC end of free extra hits; null means none set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraHits.FreePeriod;

public sealed class ServerContext
{
    public DateTime? expirationUtc;
}
