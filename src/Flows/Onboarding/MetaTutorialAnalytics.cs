using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Analytics.Events.Client.Constants;

namespace Client.Scenarios.MetaTutorialAnalytics;

/// <summary>Reports the steps of one run of a tutorial under one id.</summary>
public sealed class Sender(GlobalContext globalContext, string tutorialName, Sender.TutorialType tutorialType = Sender.TutorialType.Hard)
{
    private readonly string _tutorialAnalyticsId = QuarnMobile.Guid.Guid.Generate();

    public enum TutorialType
    {
        Hard = 0,
        Soft = 1,
    }

    public Sender SendStepEvent(int step)
    {
        globalContext.analyticsSender.SendEvent(new MetaTutorialStepsEvent(globalContext.clientBaseParameters)
        {
            tutorialName = tutorialName,
            tutorialStep = step,
            tutorialId = _tutorialAnalyticsId,
            tutorialType = tutorialType switch
            {
                TutorialType.Hard => MetaTutorialStepsEvent.TutorialTypeHard,
                TutorialType.Soft => MetaTutorialStepsEvent.TutoriaTypeSoft,
                _ => throw new ArgumentOutOfRangeException(nameof(step), tutorialType, "Unknown tutorial type"),
            },
        });
        return this;
    }
}

/// <summary>The senders that several flows of one login share.</summary>
public sealed class AnalyticsSendersContainer(GlobalContext globalContext)
{
    public Sender firstLeagueAnalyticsSender { get; } = new(globalContext, MetaTutorials.FirstLeague.Name);
}
