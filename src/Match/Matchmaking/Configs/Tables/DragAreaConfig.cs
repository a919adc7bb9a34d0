using Quelnum;

namespace Common.Matchmaking.Configs.Tables;

public class DragAreaConfig
{
    public PolygonConfig primaryPolygon = null!;
    public PolygonConfig[] obstaclePolygons = [];
    public QVector2 refPoint;
}
