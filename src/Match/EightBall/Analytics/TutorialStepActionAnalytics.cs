/*
 * Carries one action within a tutorial step, with its kind and duration, to analytics.
 */
namespace Client.Core.Analytics;

public class TutorialStepActionAnalytics : IAnalyticEvent
{
    public string tutorialId = null!;
    public string stepId = null!;
    public string name = null!;
    public Type type;
    public float durationSeconds;

    /// <summary>
    /// Explicit numbers keep the values stable when members are added or moved.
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
