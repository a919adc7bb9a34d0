using Common.Matchmaking.Configs.Math;

namespace Common.Matchmaking.Configs.BallPositions;

public sealed class FixedPositionsRawConfig : BaseRawConfig
{
    public Vector2Config[] ballPositions = [];
    public float ballRadius;
}
