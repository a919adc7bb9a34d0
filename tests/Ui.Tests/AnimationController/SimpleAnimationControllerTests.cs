/*
 * Tests a controller that plays a clip forwards and backwards, by stepping an engine by hand and
 * reading the controller's state, the clip's pose and a log of its events. The constructor builds
 * a one-second clip whose pose equals the normalized time, so both can be compared directly. Step
 * moves the engine by short, equal frames, which turns a number of frames into a known place in
 * the clip.
 */
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.AnimationController.Logic;

namespace Ui.Tests.AnimationController;

public class SimpleAnimationControllerTests
{
    /// <summary>
    /// The clip needs 40 of these frames; the tests step 41 to be surely past its end. A frame of
    /// .025 s also stays below the 1/30 s that a long frame is cut to.
    /// </summary>
    private const float Frame = 1 / 40f;

    private readonly Engine _engine = new();
    private readonly SceneObject _object = new("animated");
    private readonly PingPongAnimationController _controller;
    private readonly List<string> _log = [];
    /// <summary>
    /// Starts outside the clip's range of 0 to 1, so a pose that was never applied can be told from
    /// one at the start.
    /// </summary>
    private float _pose = -1;

    public SimpleAnimationControllerTests()
    {
        _object.AddComponent<ClipPlayer>().Add("clip", 1)
            .Track(value => _pose = value, 0, 1, ease: Ease.Linear)
            .At(0, () => _log.Add("start")).At(.5f, () => _log.Add("middle")).At(1, () => _log.Add("end"));
        _controller = _object.AddComponent<PingPongAnimationController>();
    }

    [Fact]
    public void PlaysForthWithEventsAndBackWithout()
    {
        _controller.Play(true);
        Step(41);
        Assert.Equal((false, 1f, 1f), (_controller.isPlaying, _controller.normalizedTime, _pose));
        Assert.Equal(["start", "middle", "end"], _log);
        _controller.Play(false);
        // Twenty frames back from 1 lead to .5, and turning round must go on from there rather
        // than jump to an end. The log still holds 3 events at the end, since playing back fires
        // none.
        Step(20);
        _controller.Play(true);
        Assert.Equal(.5f, _controller.normalizedTime, .01f);
        _controller.Play(false);
        Step(41);
        Assert.Equal((false, 0f, 0f, 3), (_controller.isPlaying, _controller.normalizedTime, _pose, _log.Count));
    }

    [Fact]
    public void TimeIsUnscaledAndALongFrameCountsLittle()
    {
        _engine.frame.timeScale = 0;
        _controller.Play(1f);
        Step(1);
        var before = _controller.normalizedTime;
        // A frame of 2 seconds moves the clip by 1/30 only, and it moves although the time scale
        // is 0.
        _engine.Step(2);
        Assert.Equal(1 / 30f, _controller.normalizedTime - before, 1e-5f);
    }

    [Fact]
    public void GoesOnWhereItWasWhenItsObjectWasOff()
    {
        _controller.Play(1f);
        Step(11);
        var time = _controller.normalizedTime;
        _object.SetActive(false);
        Step(10);
        Assert.Equal((false, time), (_controller.isPlaying, _controller.normalizedTime));
        // Switching the object on is enough to go on; no second Play is needed.
        _object.SetActive(true);
        Assert.True(_controller.isPlaying);
        Step(50);
        Assert.Equal(1, _controller.normalizedTime);
    }

    [Fact]
    public void AFinishAskedForBeforeTheStartShowsTheEnd()
    {
        // Nothing has been stepped yet, so the finish has to wait for the first frame. Until then
        // Play throws, and that frame then shows the end and fires all three events.
        _controller.ForceFinish();
        Assert.Throws<Exception>(() => _controller.Play(1f));
        Step(1);
        Assert.Equal((1f, 1f, 3), (_controller.normalizedTime, _pose, _log.Count));
        _controller.Play(-1f);
        Step(20);
        // Finishing while playing back leads to 0, again without events.
        _controller.ForceFinish();
        Assert.Equal((0f, 0f, 3), (_controller.normalizedTime, _pose, _log.Count));
    }

    [Fact]
    public void FinishingFiresWhatIsStillToCome()
    {
        // Setting the time to .3 passes over the event at 0 without firing it, so the finish has
        // only those at .5 and 1 left.
        _controller.SetNormalizedTimeWithStop(.3f);
        Step(1);
        Assert.Equal(.3f, _pose, .001f);
        _controller.Play(1f);
        _controller.ForceFinish();
        Assert.Equal(["middle", "end"], _log);
        // A time above 1 is cut to 1.
        _controller.SetNormalizedTimeWithStop(1.5f);
        Assert.Equal(1, _controller.normalizedTime);
    }

    [Fact]
    public void RefusesWhatItAlreadyDoes()
    {
        // After one frame without Play the controller rests in its stopped state, where Stop
        // throws and names that state in the exception's data.
        Step(1);
        Assert.Equal(typeof(StoppedActivatedState).FullName, Assert.Throws<WrongStateException>(_controller.Stop).Data["CurrentState"]);
        _controller.Play(true);
        Assert.Throws<WrongStateException>(() => _controller.Play(true));
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
            _engine.Step(Frame);
    }
}
