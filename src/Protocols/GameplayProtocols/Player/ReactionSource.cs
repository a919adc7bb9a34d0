/*
 * Keeps reaction sources under string keys; the dictionary must be set at creation.
 */
namespace Common.GameplayProtocols.Player.ReactionSource;

public sealed class ServerContext
{
    public required Dictionary<string, DataTypes.ReactionSource> sources;
}
