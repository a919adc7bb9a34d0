namespace Common.Core.Replay.Timer;

public interface IModel
{
    /// <summary>The same for all inputs of a frame. Fails before the first attempt.</summary>
    float fromStartAttemptTime { get; }
}
