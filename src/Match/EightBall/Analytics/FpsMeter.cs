/*
 * Collects frame times between StartMeasuring and StopMeasuring and turns them into the lowest,
 * highest and average frame rate. OnUpdate keeps a queue of the latest frames, dropping the oldest
 * when it is full. A pause or a change of focus marks the measurement as interrupted and leaves
 * out the next frame. The result is in statistics once measuring has stopped; until then it holds
 * zeros.
 */
using Orvex;

namespace Client.Core.Analytics;

/// <summary>The frame rate while a participant aimed.</summary>
public class ControlPhaseFps
{
    public int min;
    public int max;
    public int avg;

    /// <summary>The application was paused or lost the focus meanwhile.</summary>
    public bool wasInterrupted;
}

/// <summary>Measures how smoothly the game runs, over the last frames of a stretch of time.</summary>
public sealed class FpsMeter : KelvoBehavior
{
    private const int DefaultFrameRate = 60;

    private readonly Queue<float> _frameTimes = new();
    private int _capacity;
    private int _maxRate;
    private bool _skipNextFrame;
    private bool _wasInterrupted;

    /// <summary>Of the last measurement that was stopped.</summary>
    public ControlPhaseFps statistics { get; private set; } = new();
    public bool isStarted { get; private set; }

    public void StartMeasuring(int maxRate, float seconds)
    {
        _maxRate = maxRate > 0 ? maxRate : DefaultFrameRate;
        // The seconds are cut to a whole number: 2.9 seconds at 60 frames give room for 120. Below
        // one second the capacity is 0, and the queue then holds just the latest frame.
        _capacity = _maxRate * (int)seconds;
        _frameTimes.Clear();
        // The first frame time would include time from before the start.
        _skipNextFrame = true;
        _wasInterrupted = false;
        isStarted = true;
        statistics = new ControlPhaseFps();
    }

    public void StopMeasuring()
    {
        isStarted = false;
        statistics = new ControlPhaseFps { wasInterrupted = _wasInterrupted };
        if (_frameTimes.Count == 0)
            return;
        // The longest frame gives the lowest rate, and the shortest the highest.
        statistics.min = GetRate(_frameTimes.Max());
        statistics.max = GetRate(_frameTimes.Min());
        // Averages the rates, not the times: frames of 1/60 and 1/30 second give 45, where the
        // average time would give 40.
        statistics.avg = (int)MathF.Round(_frameTimes.Average(time => MathF.Min(1 / time, _maxRate)));
    }

    protected override void OnUpdate()
    {
        if (!isStarted)
            return;
        if (_skipNextFrame)
        {
            _skipNextFrame = false;
            return;
        }
        if (_frameTimes.Count >= _capacity)
            _frameTimes.TryDequeue(out _);
        // Unscaled, so slowing down or stopping the game time doesn't change the measured rate.
        _frameTimes.Enqueue(frame.unscaledDeltaTime);
    }

    protected override void OnApplicationPause(bool paused) => OnInterrupt();

    protected override void OnApplicationFocus(bool focused) => OnInterrupt();

    /// <summary>
    /// Called on leaving and on coming back alike, since the frame after either may be unusually
    /// long.
    /// </summary>
    private void OnInterrupt() => _skipNextFrame = _wasInterrupted = true;

    /// <summary>
    /// Capped at the greatest rate, which also covers a frame time of zero: the division gives
    /// infinity and the cap is returned.
    /// </summary>
    private int GetRate(float frameTime) => (int)MathF.Round(MathF.Min(1 / frameTime, _maxRate));
}
