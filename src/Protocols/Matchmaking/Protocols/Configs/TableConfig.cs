/*
 * Joins the table's geometry with two drag areas, either of which may be null.
 */
namespace Common.Matchmaking.Protocols.Configs;

public sealed class TableConfig
{
    public required BilliardTableConfig billiardTableConfig;
    public DragAreaConfig? dragAreaFullTablePolygon;
    public DragAreaConfig? dragAreaKitchenPolygon;
}
