/*
 * Gives read-only access to club points, read from the shared context on each call, so later
 * writes to it show through.
 */
using Common.Core.Components.DataTypes;

namespace Common.Core.Components.Clubs;

public interface IModel
{
    int clubPoints { get; }
}

public sealed class Component(ClubsContext context) : IModel
{
    public IModel model => this;

    public int clubPoints => context.clubPoints;
}
