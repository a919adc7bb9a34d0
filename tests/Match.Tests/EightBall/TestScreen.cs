/*
 * Replaces the screens and dialogs that the modes open, so that they run without real menus.
 * Define registers one and the same behavior under the seven prefab names, and has to be called on
 * the resources before one of them is loaded. Most calls do nothing; the text last shown and the
 * action set for hitting are kept, so a test can follow a tutorial and carry out its steps.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Controls;
using Client.Core.Menus;
using Client.Core.Modes;
using Orvex;

namespace Match.Tests.EightBall;

/// <summary>Stands for the screens and dialogs around tables, and shows nothing.</summary>
internal sealed class TestScreen : KelvoBehavior, IBullsEyeScreen, ICoreTutorialUi
{
    public Action? hit { get; private set; }
    public string? text { get; private set; }
    public Vector2 fingerPointerPosition => new(600, 500);

    public static void Define(Resources resources)
    {
        foreach (var name in (string[])["Screens/CorePracticeScreen", "Screens/CorePveScreen", "Screens/CoreBullsEyePveScreen",
            "Screens/CoreTutorialScreen", "Dialogs/PveMatchResultDialog", "Dialogs/CoreTutorialWelcomeDialog", "Dialogs/CoreTutorialCongratsDialog"])
        {
            // The function runs for each prefab that is made, so screens don't share their text or
            // hit action.
            resources.Define<KelvoBehavior>($"Prefabs/Menus/{name}", () =>
            {
                Nodes.Original(out TestScreen screen);
                return screen;
            });
        }
    }

    public IEnumerator ShowTextProcess(string localizationKey)
    {
        // The body of an iterator runs when it is first advanced, so the text changes once the
        // process is started, not when this method is called.
        text = localizationKey;
        yield return null;
    }

    /// <summary>
    /// Kept and not called; a later call replaces it.
    /// </summary>
    public void OverrideHitAction(Action action) => hit = action;

    public IEnumerator ShowControlForceProcess() => Wait();

    public IEnumerator HideControlForceProcess() => Wait();

    public IEnumerator PlayWinAnimation() => Wait();

    public IEnumerator PlayLooseAnimation() => Wait();

    public void SetLocked(bool isLocked) { }

    public void SetAimWheelAvailableDirty() { }

    public void SetLeftHandedDirty() { }

    public void HideTextPanel() { }

    public void HideControlForce() { }

    public void HideControlAngle() { }

    public void SetControlForceEnabled(bool isEnabled) { }

    public void SetControlForceTapAnimationActivity(bool isActive) { }

    public void ActivateFingerPointerRotateAnimation(bool isActive) { }

    public void ChangeControlTableAvailableActions(ControlTableUi.ActionType[] actions) { }

    protected override Node Build() => Nodes.Box().With<Menu>();

    /// <summary>
    /// Yields once, so whoever waits for an animation goes on after a single step.
    /// </summary>
    private static IEnumerator Wait()
    {
        yield return null;
    }
}
