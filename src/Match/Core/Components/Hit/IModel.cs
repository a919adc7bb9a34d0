namespace Common.Core.Components.Hit;

public interface IModel
{
    /// <summary>The shot that waits for the cue's stroke.</summary>
    HitContext? hitContext { get; }
    float currentHitDelay { get; }
    float cueHitDelay { get; }
}
