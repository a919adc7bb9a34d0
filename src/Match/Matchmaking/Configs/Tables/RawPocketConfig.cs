using Common.Matchmaking.Configs.Math;

namespace Common.Matchmaking.Configs.Tables;

public class RawPocketConfig
{
    public int id;
    public Vector2Config pos = null!;
    public float radius;
}
