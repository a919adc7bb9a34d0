/*
 * Holds the lock flag of the extra accuracy booster; unlocked by default.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraAccuracy.Activity;

public sealed class ServerContext
{
    public bool isLocked;
}
