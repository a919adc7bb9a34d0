/*
 * Carries the outcome of one tutorial step, with its force and duration, to analytics.
 */
namespace Client.Core.Analytics;

public class TutorialStepAnalytics : IAnalyticEvent
{
    public string name = null!;
    public bool succeed;
    public float force;
    public float durationSeconds;
    public string tutorialId = null!;
    public string stepId = null!;
}
