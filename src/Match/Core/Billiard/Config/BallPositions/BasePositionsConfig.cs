using System.Numerics;

namespace Common.Core.Billiard.Config.BallPositions;

/// <summary>A rack: where the balls lie, in metres, and how large they are.</summary>
public abstract class BasePositionsConfig
{
    public string name { get; init; } = null!;

    public abstract Vector2[] GetPositions();

    public abstract float GetRadius();
}
