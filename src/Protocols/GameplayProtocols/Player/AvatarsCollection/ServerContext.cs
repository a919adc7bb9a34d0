/*
 * Carries the keys of a player's owned and unwatched avatars, both lists required at creation.
 */
namespace Common.GameplayProtocols.Player.AvatarsCollection;

public sealed class ServerContext
{
    public required List<string> ownedAvatarKeys;
    public required List<string> unwatchedAvatarKeys;
}
