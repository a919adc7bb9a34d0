using Client.Core.Ai;
using Common.Core.Billiard.Config.BallPositions;
using Common.Core.Configuration.Pockets;
using Common.DataTypes;
using Core.Configs.BallsDrag;

namespace Common.Core.Configuration;

/// <summary>The settings of the match that is played on the device. Distances are in metres, times in seconds.</summary>
public class BilliardConfig
{
    public PhysicsConfig physicsConfig = null!;
    public BallPositionsConfig ballPositionsConfigPractice = null!;
    public string practiceCueBallId = null!;

    /// <summary>Used in turn.</summary>
    public string[] practiceOtherBallIds = [];

    // one entry for each club
    public BasePositionsConfig[] clubMatchBallPositionsByClub = [];
    public bool[] ball8FallModeByClub = [];
    public bool[] autoAimAvailableByClub = [];
    public BilliardAiConfig[] playersAiConfigs = [];

    /// <summary>For the player's own cue, where it aims by itself.</summary>
    public BilliardAiConfig autoAimAiConfig = null!;

    /// <summary>The balls of an eight-ball match, in the order in which they are racked.</summary>
    public Pool8BallConfig[] ballConfigs = [];
    public float controlMaxTimeSeconds;

    /// <summary>How much of a pause the match catches up with.</summary>
    public float pausedGameSimulationTimeSeconds;

    /// <summary>How far from a ball a tap still aims at it.</summary>
    public float maxDistanceToBallForAimByClick;

    /// <summary>How far from a pocket a tap still calls it.</summary>
    public float maxDistanceToPocketForCallByClick;
    public HitAnimationTimingsConfig hitAnimationTimings = null!;
    public BallsDragConfig ballDragConfig = null!;
    public Highlight pocketsHighlight = null!;
    public RackBrokenCheckConfig rackBrokenCheck = null!;
}

public class Pool8BallConfig
{
    public BallType type;
    public string viewId = null!;
}

/// <summary>In seconds.</summary>
public class HitAnimationTimingsConfig
{
    /// <summary>How long the aiming lines stay after a shot.</summary>
    public float predictAfterHitDelay;

    /// <summary>How long the cue's stroke takes to reach the ball.</summary>
    public float cueHitDelay;
}

/// <summary>From when on an opening shot counts as a break.</summary>
public class RackBrokenCheckConfig
{
    public int breakRackHitTargetBallsCount;

    /// <summary>How far a ball must have moved to count, in metres.</summary>
    public float breakRackHitMoveMagnitudeThreshold;
}
