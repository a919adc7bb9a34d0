using System.Numerics;
using Orvex;

namespace Common.Matchmaking.Configs.AiConfig;

/// <summary>Where a bot puts the cue ball before the break.</summary>
public class BallPlacingAreaConfig
{
    public RectangleArea[] rectangleAreas = [];
    public CircleArea[] circleAreas = [];

    public class RectangleArea
    {
        public Rect rect;
    }

    public class CircleArea
    {
        public Vector2 position;
        public float radius;
    }
}
