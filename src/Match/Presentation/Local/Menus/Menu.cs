using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Client.Core.Menus;

/// <summary>
/// A screen, dialog or panel of a match. From the start of a change to the moment in which the menu manager finishes it, it
/// takes no touches.
/// </summary>
public sealed class Menu : KelvoBehavior
{
    private CanvasGroup _graphicRaycaster = null!;
    private bool _isStashed;

    public event Action? onShow;
    public event Action? onHide;
    public event Action? onStash;
    public event Action? onUnstash;

    /// <summary>Comes with the clip of this controller, and leaves with it played backward; at once without one.</summary>
    public PingPongAnimationController? animationController { get; set; }

    /// <summary>Can still be seen below a dialog.</summary>
    public bool drawStashed { get; set; }

    /// <summary>Runs in place of what the back button does otherwise.</summary>
    public Action? backButtonOverrideAction { get; set; }

    public Canvas canvas { get; private set; } = null!;
    public bool isShown { get; private set; }
    public bool isInTransition => animationController is { isPlaying: true };
    public bool hasBackButtonOverride => backButtonOverrideAction != null;

    public void Show()
    {
        sceneObject.SetActive(true);
        Play(true);
        isShown = true;
        // it may have left together with the dialog above it
        _isStashed = false;
        _graphicRaycaster.blocksRaycasts = false;
        canvas.enabled = true;
        onShow?.Invoke();
    }

    /// <summary>The object stays on until its transition is finished.</summary>
    public void Hide()
    {
        Play(false);
        isShown = false;
        _graphicRaycaster.blocksRaycasts = false;
        onHide?.Invoke();
    }

    /// <summary>A dialog comes over it, and ends the gesture that was under way.</summary>
    public void Stash()
    {
        engine.pointer.Cancel();
        _isStashed = true;
        _graphicRaycaster.blocksRaycasts = false;
        onStash?.Invoke();
    }

    public void Unstash()
    {
        _isStashed = false;
        _graphicRaycaster.blocksRaycasts = false;
        canvas.enabled = true;
        onUnstash?.Invoke();
    }

    /// <summary>Nothing moves any more.</summary>
    public void FinishTransitions()
    {
        _graphicRaycaster.blocksRaycasts = isShown && !_isStashed;
        sceneObject.SetActive(isShown);
        canvas.enabled = !_isStashed || drawStashed;
    }

    /// <summary>For a screen without a way back, and for a dialog behind which nothing is left to play.</summary>
    public static void IgnoreBackButton() { }

    public void InvokeBackButtonOverridenMethod() => backButtonOverrideAction?.Invoke();

    protected override void OnCreated()
    {
        canvas = GetOrAdd<Canvas>();
        _graphicRaycaster = GetOrAdd<CanvasGroup>();
        _graphicRaycaster.blocksRaycasts = false;
        sceneObject.SetActive(false);
    }

    private void Play(bool forward)
    {
        animationController?.SetNormalizedTimeWithStop(forward ? 0 : 1);
        animationController?.Play(forward);
    }
}
