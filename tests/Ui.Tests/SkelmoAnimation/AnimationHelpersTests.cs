/*
 * Tests the skeleton animation helpers on two made-up animations, stepped in frames of a tenth of
 * a second. The constructor registers both, and a track writes its value to _pose, through which
 * the tests see where the animation stands.
 */
using Orvex;
using QuarnMobile.SkelmoAnimation.Helpers;
using SkelmoAnimationsLibrary;

namespace Ui.Tests.SkelmoAnimation;

public class AnimationHelpersTests
{
    private const float Frame = .1f;

    private readonly Engine _engine = new();
    private readonly CanvasSkeleton _skeleton = new SceneObject("chest").AddComponent<CanvasSkeleton>();
    /// <summary>
    /// Starts at a value that the track, running from 0 to 2, never gives.
    /// </summary>
    private float _pose = -1;

    public AnimationHelpersTests()
    {
        // The track runs linearly from 0 to 2 over two seconds, so the pose equals the time in
        // seconds.
        _skeleton.Add(LootBoxAnimations.Open.value, 2).Track(value => _pose = value, 0, 2, ease: Ease.Linear).At(1.5f, "Card");
        _skeleton.Add(LootBoxAnimations.Wait.value, 1);
    }

    [Fact]
    public void PlaysToTheEndAndTellsItsEvents()
    {
        var events = new List<string>();
        var play = _skeleton.Play(LootBoxAnimations.Open, false, 0);
        play.onEventTriggered += passed => events.Add(passed.method);
        // At 1.9 seconds the event at 1.5 has passed but the end at 2 has not; two more frames
        // reach 2.1.
        Step(19);
        Assert.Equal((false, 1), (play.isFinished, events.Count));
        Step(2);
        Assert.True(play.isFinished);
    }

    [Fact]
    public void ALoopEndsOnlyWhenAnotherAnimationTakesItsPlace()
    {
        var loop = _skeleton.Play(LootBoxAnimations.Wait, true, 0);
        Step(25);
        Assert.False(loop.isFinished);
        // The loop finishes within this call, without a step.
        _skeleton.Play(LootBoxAnimations.Open, false, 0);
        Assert.True(loop.isFinished);
    }

    [Fact]
    public void APartHoldsItsLastPose()
    {
        var part = _skeleton.PlayInterval(LootBoxAnimations.Open, .5f, 1, 0);
        // The first pose of the part is applied before any step.
        Assert.Equal(.5f, _pose, .001f);
        Step(20);
        Assert.Equal((true, 1f), (part.isPaused, _pose));
        // Normalized time counts within the part: halfway from .5 to 1 is .75. Values outside 0 to
        // 1 throw.
        part.SetNormalizedTime(.5f);
        Step(1);
        Assert.Equal(.75f, _pose, .001f);
        Assert.Throws<Exception>(() => part.SetNormalizedTime(1.2f));
    }

    [Fact]
    public void ShowsAPoseAtOnce()
    {
        var end = _skeleton.RewindToEnd(LootBoxAnimations.Open, 0);
        Assert.Equal((true, true, 2f), (end.isPaused, end.isFinished, _pose));
        _skeleton.RewindToEvent(LootBoxAnimations.Open, LootBoxAnimations.OpenVfxEvent.value, 0);
        Assert.Equal(1.5f, _pose, .001f);
        Assert.Equal("Land", Assert.Throws<Exception>(() => _skeleton.PlayFromEvent(LootBoxAnimations.Open, false, "Land", 0)).Data["EventName"]);
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
            _engine.Step(Frame);
    }
}
