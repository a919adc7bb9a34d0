/*
 * Contract for objects that must be called regularly to notice elapsed time.
 */
namespace Common.Core.Processes.BallAimHintHighlighting;

public interface ITicking
{
    void Tick();
}
