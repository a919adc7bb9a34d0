/*
 * Contract for a condition that reports by event and can restart.
 */
namespace Common.Core.Processes.BallAimHintHighlighting;

public interface ICondition
{
    event Action? onConditionMet;
    void Reset();
}
