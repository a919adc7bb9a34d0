/*
 * Gathers the ball views, the overlays for frozen balls and a view prefab.
 */
using Orvex;

namespace Common.Core.Configuration.Ball;

public class BallsConfig
{
    public BallViewConfig[] ballViews = [];
    public Sprite[] frozenBallOverlaySprites = [];
    public SceneObject viewPrefab = null!;
}
