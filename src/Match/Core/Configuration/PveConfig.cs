using System.Numerics;
using Common.Core.Configuration.Ball;

namespace Common.Core.Configuration;

public class PveConfig
{
    public PveLevelConfig[] pveMatchesConfigs = [];
}

public class PveLevelConfig
{
    public string name = null!;
    public string sceneName = null!;
    public int maxShotsCount;
    public float ballsRadius;

    /// <summary>The first is the cue ball.</summary>
    public BallConfig[] balls = [];

    public class BallConfig
    {
        public string viewId = null!;
        public Vector2 position;

        /// <summary>What the view id may be.</summary>
        public static string[] GetBallViews(BallsConfig ballsConfig) => [.. ballsConfig.ballViews.Select(view => view.id)];
    }
}

public class BallPosition
{
    /// <summary>The id of the ball's view.</summary>
    public string ballId = null!;
    public Vector2 position;
}
