using System.Collections;
using System.Numerics;
using Client.Core.Controls;

namespace Client.Core.Modes;

/// <summary>The screen of the first lesson: the usual controls, which come one after another, and a text that explains them.</summary>
public interface ICoreTutorialUi
{
    /// <summary>On the screen; the cue points at it while aiming is shown.</summary>
    Vector2 fingerPointerPosition { get; }

    IEnumerator ShowTextProcess(string localizationKey);

    void HideTextPanel();

    IEnumerator ShowControlForceProcess();

    IEnumerator HideControlForceProcess();

    void HideControlForce();

    void HideControlAngle();

    void SetControlForceEnabled(bool isEnabled);

    /// <summary>A hand shows how to pull the cue.</summary>
    void SetControlForceTapAnimationActivity(bool isActive);

    void ActivateFingerPointerRotateAnimation(bool isActive);

    void ChangeControlTableAvailableActions(ControlTableUi.ActionType[] actions);

    /// <summary>Called in place of the shot.</summary>
    void OverrideHitAction(Action action);
}
