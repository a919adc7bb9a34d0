using Orvex;

namespace Common.Core.Replay.Timer;

public sealed class Timer(Frame frame) : IModel, IController, IExternalTimerController
{
    private float? _startAttemptTime;

    public float fromStartAttemptTime => frame.unscaledTime - _startAttemptTime!.Value;

    public void ActivateNewAttempt() => _startAttemptTime = frame.unscaledTime;
}
