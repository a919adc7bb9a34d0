namespace Common.Matchmaking.Configs.Tables;

public class RawBilliardTableConfig
{
    public RawWallConfig[] walls = [];
    public RawPocketConfig[] pockets = [];
}
