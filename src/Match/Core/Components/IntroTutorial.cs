/*
 * Exposes whether the tutorial is finished, as a flag to be polled.
 */
namespace Common.Core.IntroTutorial;

public interface IModel
{
    bool isFinished { get; }
}
