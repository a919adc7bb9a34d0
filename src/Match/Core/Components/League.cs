/*
 * Offers a league's data read-only, straight from the context it was given.
 */
using Common.Core.Components.DataTypes;
using Orvex;

namespace Common.Core.Components.League;

public interface IModel
{
    int index { get; }
    SceneObject? accountLevelBackgroundPrefab { get; }
}

public sealed class Component(LeagueContext context) : IModel
{
    public IModel model => this;

    /// <summary>
    /// Read from the context on each access, so later changes to it show through.
    /// </summary>
    public int index => context.index;
    public SceneObject? accountLevelBackgroundPrefab => context.accountLevelBackgroundPrefab;
}
