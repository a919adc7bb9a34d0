namespace Common.Core.Pool8.Api;

/// <summary>The clock of the match's commands.</summary>
public interface IExternalCommandsTimer
{
    DateTime fixedUtcNow { get; }

    /// <summary>Lets the clock run behind, so that the opponent's commands arrive before they are due.</summary>
    void SetLag(bool lagEnabled);
}
