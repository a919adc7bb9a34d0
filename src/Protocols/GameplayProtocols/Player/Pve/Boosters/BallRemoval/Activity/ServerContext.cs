/*
 * Holds the lock flag of the ball removal booster; unlocked by default.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.BallRemoval.Activity;

public sealed class ServerContext
{
    public bool isLocked;
}
