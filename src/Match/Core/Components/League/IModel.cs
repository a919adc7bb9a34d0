/*
 * Gives read access to a league's index and background prefab.
 */
using Orvex;

namespace Common.Core.Components.League;

public interface IModel
{
    int index { get; }
    SceneObject accountLevelBackgroundPrefab { get; }
}
