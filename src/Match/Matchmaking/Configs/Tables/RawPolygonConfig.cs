using Common.Matchmaking.Configs.Math;

namespace Common.Matchmaking.Configs.Tables;

public class RawPolygonConfig
{
    public Vector2Config[] points = [];
}
