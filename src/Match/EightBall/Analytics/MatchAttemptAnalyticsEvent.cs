using Common.DataTypes;

namespace Client.Core.Analytics;

public class MatchAttemptAnalyticsEvent : IAnalyticEvent
{
    public bool localPlayer;
    public float attemptDurationSeconds;
    public BaseMatchAction[] actionList = [];
    public string cueKey = null!;

    /// <summary>Counts from 1.</summary>
    public int cueLevel;
    public bool isCueChargeConsumable;
    public int cueCharges;
    public bool wasAbleToDragCueBall;
    public FallReason fallReason;
    public int previousBallCount;
    public int pottedBallsCount;
    public float controllerForceNorm;
    public bool hadSpin;

    /// <summary>Empty without an assistant that is charged.</summary>
    public string assistantKey = "";
    public TrickShot[] trickShots = [];
    public MatchFinishReason matchFinishReason;

    /// <summary>What the local player sent since the attempt before, joined by commas.</summary>
    public string usedReactionIdsSelf = "";
    public ControlPhaseFps controlPhaseFps = null!;
    public bool autoAimApplied;
}
