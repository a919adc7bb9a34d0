/*
 * Holds the PvE activity's state, Killed by default, and its unlock rating.
 */
namespace Common.GameplayProtocols.Player.Pve.Activity;

public sealed class ServerContext
{
    public State state;
    public int unlockRating;

    public enum State
    {
        Killed = 0,
        Locked = 1,
        Active = 2,
    }
}
