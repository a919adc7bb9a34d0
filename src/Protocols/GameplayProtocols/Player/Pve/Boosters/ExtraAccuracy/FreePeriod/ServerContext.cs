/*
 * Holds the UTC end of free extra accuracy; null means none set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraAccuracy.FreePeriod;

public sealed class ServerContext
{
    public DateTime? expirationUtc;
}
