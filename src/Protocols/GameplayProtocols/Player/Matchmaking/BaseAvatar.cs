/*
 * Models an avatar as empty, a key or a URL, told apart by runtime type.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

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
