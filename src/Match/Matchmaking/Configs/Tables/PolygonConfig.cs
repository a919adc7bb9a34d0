using Quelnum;

namespace Common.Matchmaking.Configs.Tables;

public class PolygonConfig
{
    public QVector2[] points = [];
}
