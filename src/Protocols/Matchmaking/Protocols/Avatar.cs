/*
 * Describes an avatar as empty, keyed or loaded from a URL; the subclass decides which field
 * exists, so readers switch on type.
 */
namespace Common.Matchmaking.Protocols.Avatar;

public sealed class ServerContext
{
    public required BaseAvatar avatar;

    public abstract class BaseAvatar;

    public sealed class EmptyAvatar : BaseAvatar;

    public sealed class MetaAvatar : BaseAvatar
    {
        public required string avatarKey;
    }

    public sealed class UrlAvatar : BaseAvatar
    {
        public required string url;
    }
}
