/*
 * Holds the lock flag of the extra hits booster; unlocked by default.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraHits.Activity;

public sealed class ServerContext
{
    public bool isLocked;
}
