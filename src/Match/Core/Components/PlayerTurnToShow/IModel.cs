/*
 * Tells whether a turn message waits, which Dequeue requires.
 */
namespace Common.Core.Components.PlayerTurnToShow;

public interface IModel
{
    bool hasMessage { get; }
}
