using System.Numerics;

namespace Common.Core.Configuration;

public class BallPosition
{
    /// <summary>The id of the ball's view.</summary>
    public string ballId = null!;
    public Vector2 position;
}
