namespace Common.Matchmaking.Configs.Math;

public class Vector2Config
{
    public float x;
    public float y;
}
