using Billiard.Physics;

namespace Common.Matchmaking.Configs.Tables;

/// <summary>A table in the numbers of the physics.</summary>
public class TableConfig
{
    public BilliardTableConfig billiardTableConfig = null!;
    public DragAreaConfig? dragAreaFullTablePolygon;
    public DragAreaConfig? dragAreaKitchenPolygon;
}
