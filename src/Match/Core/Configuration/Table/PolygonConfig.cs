using System.Numerics;

namespace Common.Core.Configuration.Table;

public class PolygonConfig
{
    public Vector2[] points = [];
}
