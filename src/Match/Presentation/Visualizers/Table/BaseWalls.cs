/*
 * Common base for walls, so that a table can hand out different ones as one type of component.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Table;

public abstract class BaseWalls : KelvoBehavior, IWalls
{
    public abstract Vector2 size { get; }
    public abstract Vector3 position { get; }

    public abstract void Prepare();
}
