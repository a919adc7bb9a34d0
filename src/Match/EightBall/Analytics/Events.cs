/*
 * Holds the data of the analytics events for attempts, the cue deck and tutorial steps. They are
 * plain containers without logic: the sender creates one, fills its fields and passes it on as an
 * IAnalyticEvent. Fields marked with null! have no usable default and must be filled first.
 */
using Common.DataTypes;

namespace Client.Core.Analytics;

/// <summary>
/// Has no members; it lets unrelated events be passed as one type.
/// </summary>
public interface IAnalyticEvent;

public class MatchAttemptAnalyticsEvent : IAnalyticEvent
{
    public bool localPlayer;
    public float attemptDurationSeconds;
    /// <summary>
    /// An array as ActionList.Consume returns it, oldest action first.
    /// </summary>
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
    /// <summary>
    /// Has the form of FpsMeter.statistics, where zeros mean that no frame was measured.
    /// </summary>
    public ControlPhaseFps controlPhaseFps = null!;
    public bool autoAimApplied;
}

public class MatchCuesDeckOpenAnalyticsEvent : IAnalyticEvent;

public class TutorialStepAnalytics : IAnalyticEvent
{
    public string name = null!;
    public bool succeed;
    public float force;
    public float durationSeconds;
    public string tutorialId = null!;
    public string stepId = null!;
}

public class TutorialStepActionAnalytics : IAnalyticEvent
{
    public string tutorialId = null!;
    public string stepId = null!;
    public string name = null!;
    public Type type;
    public float durationSeconds;

    /// <summary>
    /// The numbers are written out, so adding or moving a member leaves the values of the others as
    /// they are.
    /// </summary>
    public enum Type
    {
        DragOnTableAim = 0,
        ForceControlAnimation = 1,
        TapOnBallAim = 2,
        WheelControlAim = 3,
        Simulation = 4,
        Start = 5,
        Pause = 6,
        OpenDeck = 7,
        SelectCue = 8,
    }
}
