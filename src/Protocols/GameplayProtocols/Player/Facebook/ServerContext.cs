/*
 * Holds the linked Facebook user id, null without a link.
 */
namespace Common.GameplayProtocols.Player.Facebook;

public sealed class ServerContext
{
    public string? userId;
}
