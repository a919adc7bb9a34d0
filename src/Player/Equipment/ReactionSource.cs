/*
 * Gives read-only access to the sources map in the player's server state; each read goes to that
 * state.
 */
using Common.GameplayProtocols.Player.ReactionSource;

namespace Client.Player.ReactionSource;

public interface IModel
{
    IReadOnlyDictionary<string, Common.DataTypes.ReactionSource> sources { get; }
}

public sealed class PlayerComponent(ServerContext state) : IModel
{
    public IReadOnlyDictionary<string, Common.DataTypes.ReactionSource> sources => state.sources;
}
