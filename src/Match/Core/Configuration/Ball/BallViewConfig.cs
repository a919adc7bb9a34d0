using Orvex;

namespace Common.Core.Configuration.Ball;

public class BallViewConfig
{
    public string id = null!;
    public Sprite icon = null!;

    /// <summary>The number painted on the ball; 0 is the cue ball.</summary>
    public int texture;
}
