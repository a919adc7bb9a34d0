namespace Common.Core.Processes.UserInputs.Api;

using BilliardBall = BilliardBall.BilliardBall;

public interface IBallAimHintHighlighter
{
    event Action? onHighlightingChanged;
    bool isHighlighting { get; }

    /// <summary>Fails while balls are highlighted.</summary>
    void HighlightWithTimer(IReadOnlyList<BilliardBall> balls, float seconds);
    void StopHighlightAnimated();
}
