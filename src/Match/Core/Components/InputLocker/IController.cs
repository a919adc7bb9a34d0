/*
 * Sets the match's own switch; an outside lock can still override it.
 */
namespace Common.Core.Components.InputLocker;

public interface IController
{
    void EnableHandlers(bool newEnableHandlers);
}
