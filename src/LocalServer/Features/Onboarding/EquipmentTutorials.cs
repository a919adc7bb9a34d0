/*
 * Four onboarding steps that share their bookkeeping through OnboardingStep and report themselves
 * finished in the snapshot once they are no longer due. They differ in what ends them: an upgrade
 * event, a chosen cue, or a bare request from the client.
 */
namespace LocalServer.Features;

/// <summary>Any upgrade of any cue finishes it.</summary>
public sealed class UpgradeTutorial() : OnboardingStep(Step.Upgrade), IServes<Wire.UpgradeCueTutorial.IServer>, IHears<CueUpgraded>
{
    public override void Fill(Snapshot snapshot) => snapshot.upgradeCueTutorial = new() { isFinished = !isDue, isHardModeForced = !Get<FirstBoxTutorial>().isDue };

    /// <summary>
    /// Doesn't finish the step itself; that happens when CueUpgraded is heard. Once the step is
    /// over, the request upgrades nothing.
    /// </summary>
    public void UpgradeCue(string cueKey)
    {
        if (isDue)
            Get<Cues>().UpgradeCue(cueKey);
    }

    public void On(CueUpgraded upgraded) => Finish();
}

public sealed class SelectCueTutorial() : OnboardingStep(Step.SelectCue), IServes<Wire.SelectCueTutorial.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.selectCueTutorial = new() { isFinished = !isDue };

    /// <summary>
    /// The result of Finish is the guard: the deck is touched only if this call ended the step, so
    /// a late repeat can't change the selection.
    /// </summary>
    public void SelectCue(string cueKey)
    {
        if (Finish())
            Get<Deck>().SelectCue(cueKey);
    }
}

public sealed class AssistantTutorial() : OnboardingStep(Step.Assistant), IServes<Wire.SelectAssistantTutorial.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.selectAssistantTutorial = new() { isFinished = !isDue };

    public void FinishTutorial() => Finish();
}

public sealed class BoosterTutorial() : OnboardingStep(Step.Booster), IServes<Wire.CoreParametersBoosterSelectTutorial.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.coreParametersBoosterSelectTutorial = new() { isFinished = !isDue };

    public void FinishTutorial() => Finish();
}
