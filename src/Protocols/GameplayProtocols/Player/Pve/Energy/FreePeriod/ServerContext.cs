/*
 * Holds the UTC end of free energy; null means none set.
 */
namespace Common.GameplayProtocols.Player.Pve.Energy.FreePeriod;

public sealed class ServerContext
{
    public DateTime? expirationUtc;
}
