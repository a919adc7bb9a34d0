using Orvex;

namespace Common.Core.Configuration.Ball;

public class BallsConfig
{
    public BallViewConfig[] ballViews = [];
    public Sprite[] frozenBallOverlaySprites = [];
    public SceneObject viewPrefab = null!;
}

public class BallViewConfig
{
    public string id = null!;
    public Sprite icon = null!;

    /// <summary>The number painted on the ball; 0 is the cue ball.</summary>
    public int texture;
}
