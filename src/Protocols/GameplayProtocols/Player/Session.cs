/*
 * Holds the player's session number, which is zero unless set.
 */
namespace Common.GameplayProtocols.Player.Session;

public sealed class ServerContext
{
    public int sessionNumber;
}
