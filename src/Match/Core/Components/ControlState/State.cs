/*
 * Names the control states, with explicit numbers that stay fixed if members are reordered.
 */
namespace Common.Core.Components.ControlState;

public enum State
{
    Disabled = 0,
    CallingPocket = 1,
    Controlling = 2,
    Hitting = 3,
}
