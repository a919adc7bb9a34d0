/*
 * Holds whether the premium nickname is active, false by default.
 */
namespace Common.GameplayProtocols.Player.PremiumNickname;

public sealed class ServerContext
{
    public bool isActive;
}
