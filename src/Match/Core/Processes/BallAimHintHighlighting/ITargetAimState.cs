namespace Common.Core.Processes.BallAimHintHighlighting;

public interface ITargetAimState
{
    event Action<bool>? onAimingChanged;

    /// <summary>The player aims at a ball that may be hit first.</summary>
    bool isAiming { get; }
}
