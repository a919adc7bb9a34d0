using Quelnum;

namespace Common.Matchmaking.Configs.BallPositions;

public sealed class FixedPositionsConfig : BaseConfig
{
    public QVector2[] ballPositions = [];
    public quelnum ballRadius;
}
