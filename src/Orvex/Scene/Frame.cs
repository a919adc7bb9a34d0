using Common.Scenarios.FrameSkipper;

namespace Orvex;

/// <summary>What a frame knows of time. It changes only between frames, but for what it reads from the clock.</summary>
public sealed class Frame
{
    private const float ShortestDelta = 1e-5f;
    private const float LongestScaledDelta = 1 / 3f;

    private readonly long _start;
    private double _time;
    private double _unscaledTime;

    internal Frame(TimeProvider clock)
    {
        this.clock = clock;
        _start = clock.GetTimestamp();
    }

    public TimeProvider clock { get; }
    public int number { get; private set; }
    public float deltaTime { get; private set; } = ShortestDelta;
    public float unscaledDeltaTime { get; private set; } = ShortestDelta;
    public float time => (float)_time;
    public float unscaledTime => (float)_unscaledTime;
    public TimeSpan realTime => clock.GetElapsedTime(_start);
    public float realtimeSinceStartup => (float)realTime.TotalSeconds;
    public DateTime utcNow => clock.GetUtcNow().UtcDateTime;
    public float timeScale { get; set; } = 1;
    public int targetFrameRate { get; set; } = 60;

    internal double preciseTime => _time;
    internal double preciseUnscaledTime => _unscaledTime;

    internal void Advance(float unscaledDelta)
    {
        number++;
        FrameCounter.current++;
        unscaledDeltaTime = Math.Max(unscaledDelta, ShortestDelta);
        deltaTime = Math.Min(unscaledDeltaTime, LongestScaledDelta) * timeScale;
        _unscaledTime += unscaledDeltaTime;
        _time += deltaTime;
    }
}
