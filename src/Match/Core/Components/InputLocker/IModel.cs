/*
 * Tells whether handlers may run, and whether a lock prevents it.
 */
namespace Common.Core.Components.InputLocker;

public interface IModel
{
    bool enableHandlers { get; }
    bool inputLocked { get; }
}
