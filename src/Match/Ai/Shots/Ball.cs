using System.Numerics;

namespace Client.Core.Ai.Shots;

/// <summary>A ball on the table as the shooter sees it.</summary>
public readonly record struct Ball(float radius, Vector2 position, Ball.BallType ballType)
{
    public enum BallType
    {
        Undefined = 0,
        Cue = 1,
        Forbidden = 2,
        Target = 3,
    }
}
