namespace Common.Matchmaking.Configs.Tables;

/// <summary>A table as the files hold it.</summary>
public class RawTableConfig
{
    public RawBilliardTableConfig billiardTableConfig = null!;
    public RawDragAreaConfig? dragAreaFullTablePolygon;
    public RawDragAreaConfig? dragAreaKitchenPolygon;
}
