using System.Numerics;
using Common.Core.Helpers;

namespace Common.Core.Configuration;

/// <summary>A rack whose balls lie and are turned a little differently each time.</summary>
public class BallPositionsConfig
{
    public float ballsRadius;

    /// <summary>How far a ball may lie from its position.</summary>
    public float randomPosition;

    // degrees
    public Vector3 baseRotation;
    public Vector3 randomRotation;
    public PhysicsBallConfig[] balls = [];

    /// <summary>Appends a pyramid whose first row is one ball. The distance is the ball's radius when they shall touch.</summary>
    public void AddPyramid(int rows, float distance, Vector2 firstPos, Vector2 direction)
    {
        var rowAxis = direction.Normalized();
        var sideAxis = new Vector2(-rowAxis.Y, rowAxis.X);
        var pyramid =
            from row in Enumerable.Range(0, rows)
            from column in Enumerable.Range(0, row + 1)
            select firstPos + rowAxis * (distance * 1.7320508f) * row + sideAxis * distance * (2 * column - row);
        balls = [.. balls, .. pyramid.Select(position => new PhysicsBallConfig { position = position })];
    }

    public class PhysicsBallConfig
    {
        public Vector2 position;
    }
}
