/*
 * Carries a league's index with its background prefab, null until assigned.
 */
using Orvex;

namespace Common.Core.Components.DataTypes;

public class LeagueContext
{
    public int index;
    public SceneObject accountLevelBackgroundPrefab = null!;
}
