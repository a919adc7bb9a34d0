using System.Numerics;

namespace Client.Core.Hud;

/// <summary>In pixels. What stands beside the cue ball is placed in its radii.</summary>
internal static class CueBallOnScreen
{
    public static float radius
    {
        get
        {
            var ball = Billiard.instance.cueBallModel.ball!;
            return Billiard.instance.billiardCamera.GetScreenBallRadius(ball.radius, ball.viewTransform.position);
        }
    }

    public static Vector2 position =>
        Billiard.instance.billiardCamera.GetScreenPosition(Billiard.instance.cueBallModel.ball!.viewTransform.position);
}
