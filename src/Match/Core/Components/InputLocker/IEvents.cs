/*
 * Signals a possible change of handler state, to be read from the model.
 */
namespace Common.Core.Components.InputLocker;

public interface IEvents
{
    event Action? onHandlersEnableStateChanged;
}
