using System.Numerics;

namespace Common.Core.Components.BallMoveToShow;

public abstract class BallMoveContext
{
    /// <summary>On the table, in the physics' plane.</summary>
    public Vector2 position;
    public string ballViewId = null!;
}
