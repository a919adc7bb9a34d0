using System.Numerics;

namespace Common.Core.Configuration.Table;

public class PocketConfig
{
    public int id;
    public Vector2 pos;
    public float radius;
}
