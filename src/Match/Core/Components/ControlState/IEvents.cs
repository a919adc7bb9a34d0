/*
 * Tells that the control state changed; handlers read the new one from the model.
 */
namespace Common.Core.Components.ControlState;

public interface IEvents
{
    event Action? onControlStateChanged;
}
