/*
 * Runs a show and hide animation through one animator switch, and turns the animator off while
 * hidden. SetUp has to come first, since everything else uses the animator it creates. Show and
 * Hide record the wish in _needShow and set the switch; late update turns the animator off once
 * hiding has ended.
 */
using Orvex;

namespace Common.Core.Visualizers.BallHighlights;

/// <summary>Shows and hides what its animator moves. The animator rests while nothing is seen.</summary>
public sealed class HighlightAnimationController : KelvoBehavior
{
    private const string ShowSwitch = "Show";
    private const string HiddenState = "Hidden";

    private Animator _animator = null!;
    private bool _needShow;

    /// <summary>
    /// Stays true while the hiding animation still runs.
    /// </summary>
    public bool showing => _animator.enabled;

    /// <summary>What the animator moves, from hidden to shown.</summary>
    public void SetUp(Clip showing, Clip? shown = null)
    {
        _animator = GetOrAdd<Animator>();
        // Showing and Hiding lead into each other, so a change of mind midway needn't wait for the
        // end. Hiding reuses the showing clip with -1.
        _animator.AddState(HiddenState).AddState("Showing", showing).AddState("Shown", shown).AddState("Hiding", showing, -1)
            .AddTransition(HiddenState, "Showing", ShowSwitch, true)
            .AddTransition("Showing", "Hiding", ShowSwitch, false)
            .AddTransition("Showing", "Shown")
            .AddTransition("Shown", "Hiding", ShowSwitch, false)
            .AddTransition("Hiding", "Showing", ShowSwitch, true)
            .AddTransition("Hiding", HiddenState);
        _animator.enabled = false;
        // The disabled animator won't set the starting look, so the clip's beginning is applied by
        // hand.
        showing.Apply(0);
    }

    public void Show()
    {
        if (_needShow)
            return;
        _needShow = true;
        _animator.enabled = true;
        _animator.SetBool(ShowSwitch, true);
    }

    public void Hide()
    {
        if (!_needShow)
            return;
        _needShow = false;
        _animator.SetBool(ShowSwitch, false);
    }

    protected override void OnLateUpdate()
    {
        // Right after Show the animator can still be in Hidden; without the _needShow test it
        // would be turned off before it starts.
        if (!_needShow && _animator.enabled && _animator.state == HiddenState)
            _animator.enabled = false;
    }

    protected override void OnDisabled()
    {
        // Clears _needShow, or the next Show would return early.
        Hide();
        _animator.Play(HiddenState);
        _animator.enabled = false;
    }
}
