/*
 * Read access to the current control state, for polling or inside event handlers.
 */
namespace Common.Core.Components.ControlState;

public interface IModel
{
    State state { get; }
}
