using Orvex;

namespace Common.Core.Replay.Timer;

public sealed class Timer(Frame frame) : IModel, IController, IExternalTimerController
{
    private float? _startAttemptTime;

    public float fromStartAttemptTime => frame.unscaledTime - _startAttemptTime!.Value;

    public void ActivateNewAttempt() => _startAttemptTime = frame.unscaledTime;
}

public interface IModel
{
    /// <summary>The same for all inputs of a frame. Fails before the first attempt.</summary>
    float fromStartAttemptTime { get; }
}

public interface IController
{
    void ActivateNewAttempt();
}
