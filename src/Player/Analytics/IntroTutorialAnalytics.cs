/*
 * Translates the tutorial's recorded steps and step actions into analytics events and sends them.
 * The type of the recorded event picks the event to build, and the client parameters given at
 * construction go into each one.
 */
using Client.Core.Analytics;
using Client.Services.Analytics;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Analytics.Events.Client.Constants;
using ActionType = Client.Core.Analytics.TutorialStepActionAnalytics.Type;

namespace Client.Analytics;

public sealed class IntroTutorialAnalytics(ISender analyticsSender, ClientBaseParameters client)
{
    /// <summary>
    /// The event is built before SendEvent is called, so an unknown type throws and nothing goes
    /// out. An action reports what kind it was; a step reports instead whether it succeeded and
    /// with what force. Both carry the ids, the name and the duration.
    /// </summary>
    public void SendTutorialEvents(IAnalyticEvent analyticEvent) => analyticsSender.SendEvent(analyticEvent switch
    {
        TutorialStepActionAnalytics action => new CoreTutorialStepActionEvent(client)
        {
            stepId = action.stepId,
            stepName = action.name,
            tutorialId = action.tutorialId,
            actionType = GetName(action.type),
            durationSeconds = action.durationSeconds
        },
        TutorialStepAnalytics step => new CoreTutorialStepEvent(client)
        {
            stepName = step.name,
            stepId = step.stepId,
            tutorialId = step.tutorialId,
            success = step.succeed,
            shotForce = step.force,
            durationSeconds = step.durationSeconds
        },
        _ => throw new ArgumentOutOfRangeException(nameof(analyticEvent))
    });

    /// <summary>
    /// Maps by hand, so renaming an enum member doesn't change the reported text. A type without an
    /// arm throws, and its action isn't sent.
    /// </summary>
    private static string GetName(ActionType type) => type switch
    {
        ActionType.DragOnTableAim => TutorialStepAction.DragOnTableAim,
        ActionType.ForceControlAnimation => TutorialStepAction.ForceControlAnimation,
        ActionType.TapOnBallAim => TutorialStepAction.TapOnBallAim,
        ActionType.WheelControlAim => TutorialStepAction.WheelControlAim,
        ActionType.Simulation => TutorialStepAction.Simulation,
        ActionType.Start => TutorialStepAction.Start,
        ActionType.Pause => TutorialStepAction.Pause,
        ActionType.OpenDeck => TutorialStepAction.OpenDeck,
        ActionType.SelectCue => TutorialStepAction.SelectCue,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null)
    };
}
