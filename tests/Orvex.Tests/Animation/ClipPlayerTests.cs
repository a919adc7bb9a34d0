/*
 * Tests how a clip player moves a value, fires events and stops or loops. The constructor gives
 * each test a fresh player with a clip that takes 1 second from 0 to 10, so the value is ten times
 * the clip's time. Callbacks and messages write to one list, which shows their common order.
 */
namespace Orvex;

public class ClipPlayerTests
{
    private readonly Engine _engine = new();
    private readonly List<string> _calls = [];
    private readonly ClipPlayer _player;
    /// <summary>
    /// Lies outside the track's 0 to 10, so a value from the clip can't be mistaken for it.
    /// </summary>
    private float _value = -1;

    public ClipPlayerTests()
    {
        _player = new SceneObject("player").AddComponent<ClipPlayer>();
        // The events are added out of order, yet the tests expect them in order of time.
        _player.Add("show", 1).Track(value => _value = value, 0, 10, ease: Ease.Linear)
            .At(1, () => _calls.Add("end")).At(0, () => _calls.Add("begin")).At(.3f, "OnMessage");
        _player.sceneObject.AddComponent<Receiver>().calls = _calls;
    }

    [Fact]
    public void ItPlaysToTheEndFiresEachEventOnceAndKeepsTheLastPose()
    {
        _engine.Step(.25f);
        Assert.Equal(2.5f, _value);
        Assert.Equal(["begin"], _calls);
        // Together with the first step this makes 1.5 seconds, past the end of the clip. The value
        // must stop at 10, and no event may fire again.
        for (var i = 0; i < 5; i++)
            _engine.Step(.25f);
        Assert.Equal(10, _value);
        Assert.Equal(["begin", "message at 0.3", "end"], _calls);
        Assert.False(_player.isPlaying);
    }

    [Fact]
    public void WithoutSpeedItShowsTheTimeSetByHand()
    {
        _player.playAutomatically = false;
        var state = _player.states[0];
        // Without speed the engine's steps don't move the time, so the pose follows
        // normalizedTime: .7 gives 7.
        state.speed = 0;
        state.normalizedTime = .7f;
        _player.Play();
        // Applies the pose at once, with no engine step.
        _player.Sample();
        Assert.Equal(7, _value, .001f);
        state.normalizedTime = .4f;
        _engine.Step();
        Assert.Equal(4, _value, .001f);
        _player.Stop();
        _engine.Step();
        Assert.Equal(4, _value, .001f);
        // Times set by hand fire no events, although .7 lies beyond those at 0 and .3.
        Assert.Empty(_calls);
    }

    [Fact]
    public void ALoopGoesRoundWithItsEvents()
    {
        _player.clip!.Loop();
        _engine.Step(.1f);
        // The time comes to .1 + 9 × .25 = 2.35, which is .35 into the third round and gives 3.5.
        // The starts at 0, 1 and 2 and the messages at .3, 1.3 and 2.3 make three of each.
        for (var i = 0; i < 9; i++)
            _engine.Step(.25f);
        Assert.Equal(3.5f, _value, .01f);
        Assert.Equal(3, _calls.Count(call => call == "begin"));
        Assert.Equal(3, _calls.Count(call => call == "message at 0.3"));
    }

    [Fact]
    public void AnEventThatNobodyReceivesIsAnError()
    {
        var lines = new List<LogLine>();
        _engine.log.onLine += lines.Add;
        // No component here has a method of that name. Sending must log one error and not throw.
        new ClipEvent(0, "Nowhere").Send(_player.sceneObject);
        Assert.Equal(LogKind.Error, Assert.Single(lines).kind);
    }

    private sealed class Receiver : Component
    {
        public List<string> calls { get; set; } = [];

        /// <summary>
        /// Found by the name given to At, though it is private. The invariant format keeps the
        /// point in 0.3 under any culture.
        /// </summary>
        private void OnMessage(ClipEvent passed) => calls.Add(FormattableString.Invariant($"message at {passed.time}"));
    }
}
