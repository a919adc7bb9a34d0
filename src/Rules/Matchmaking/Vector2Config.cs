using Quelnum;

namespace Common.Matchmaking.Configs.Math;

public class Vector2Config
{
    public float x;
    public float y;
}

public static class Extensions
{
    public static QVector2 ToQuelnum2(this Vector2Config vector) => new((quelnum)vector.x, (quelnum)vector.y);
}
