using System.Collections;
using System.Numerics;
using Client.Core.Controls;
using Common.Localization;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Client.Core.IntroTutorial;

/// <summary>The screen of the first lesson: the usual controls, which come one after another, and a text that explains them.</summary>
[Original("Prefabs/Menus/Screens/CoreTutorialScreen")]
public sealed partial class CoreTutorialUi : KelvoBehavior
{
    private const string NeedShow = "NeedShow";

    private ControlTableUi _controlTableUi;
    private ControlAngleUi _controlAngleUi;
    private ControlForceUi _controlForceUi;
    private Text _text;
    private PingPongAnimationController _controlAngleShowAnimationController;
    private PingPongAnimationController _controlForceShowAnimationController;
    private PingPongAnimationController _textPanelShowAnimationController;
    private PingPongAnimationController _textHideAnimationController;
    private SceneObject _rotateHandAnimation;
    private RectTransform _fingerPointerTransform;
    private RectTransform _tapAnimationTransform;
    private Animator _controlAngleTapAnimator;
    private Animator _controlForceTapAnimator;

    /// <summary>On the screen; the cue points at it while aiming is shown.</summary>
    public Vector2 fingerPointerPosition => new(_fingerPointerTransform.position.X, _fingerPointerTransform.position.Y);

    public bool pressed => _controlTableUi.pressed;

    public IEnumerator ShowTextProcess(string localizationKey)
    {
        var panel = _textPanelShowAnimationController;
        if (panel.normalizedTime > 0 && !(panel.isPlaying && !panel.IsPlayingForward()))
        {
            yield return ChangeTextProcess(localizationKey);
            yield break;
        }
        SetTextImmediately(localizationKey);
        ShowTextImmediately();
        yield return Play(panel, true);
    }

    public IEnumerator ChangeTextProcess(string localizationKey)
    {
        yield return Play(_textHideAnimationController, true);
        SetTextImmediately(localizationKey);
        yield return Play(_textHideAnimationController, false);
    }

    public void HideTextPanel() => _textPanelShowAnimationController.Play(false);

    public void SetTextImmediately(string localizationKey) =>
        _text.text = Texts.Get(localizationKey);

    public void ShowTextImmediately() => _textHideAnimationController.SetNormalizedTimeWithStop(0);

    public IEnumerator ShowControlAngleProcess() => Play(_controlAngleShowAnimationController, true);

    public IEnumerator ShowControlForceProcess() => Play(_controlForceShowAnimationController, true);

    public IEnumerator HideControlForceProcess() => Play(_controlForceShowAnimationController, false);

    public void HideControlForce()
    {
        SetControlForceEnabled(false);
        _controlForceShowAnimationController.SetNormalizedTimeWithStop(0);
    }

    public void HideControlAngle()
    {
        SetControlAngleEnabled(false);
        _controlAngleShowAnimationController.SetNormalizedTimeWithStop(0);
    }

    public void SetControlForceEnabled(bool isEnabled) => _controlForceUi.enabled = isEnabled;

    public void SetControlAngleEnabled(bool isEnabled) => _controlAngleUi.enabled = isEnabled;

    /// <summary>A hand shows how to pull the cue.</summary>
    public void SetControlForceTapAnimationActivity(bool isActive) => _controlForceTapAnimator.SetBool(NeedShow, isActive);

    /// <summary>A hand shows how to turn the wheel.</summary>
    public void SetControlAngleTapAnimationActivity(bool isActive) => _controlAngleTapAnimator.SetBool(NeedShow, isActive);

    /// <summary>A hand shows where to tap.</summary>
    public void ActivateTapAnimation(Vector2 position)
    {
        _tapAnimationTransform.position = new Vector3(position, 0);
        _tapAnimationTransform.sceneObject.SetActive(true);
    }

    public void DeactivateTapAnimation() => _tapAnimationTransform.sceneObject.SetActive(false);

    public void ActivateFingerPointerRotateAnimation(bool isActive) => _rotateHandAnimation.SetActive(isActive);

    public void ChangeControlTableAvailableActions(ControlTableUi.ActionType[] actions) => _controlTableUi.ChangeAvailableActions(actions);

    public void ChangeControlTableMaxDistanceToBallForAimByClick(float distance) =>
        _controlTableUi.ChangeMaxDistanceToBallForAimByClick(distance);

    /// <summary>Called in place of the shot.</summary>
    public void OverrideHitAction(Action action) => _controlForceUi.OverrideHitAction(action);

    protected override void OnStarted()
    {
        ActivateFingerPointerRotateAnimation(false);
        DeactivateTapAnimation();
    }

    private static IEnumerator Play(PingPongAnimationController animation, bool forward)
    {
        animation.Play(forward);
        while (animation.isPlaying)
            yield return null;
    }
}
