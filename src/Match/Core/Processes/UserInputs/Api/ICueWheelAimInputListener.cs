using System.Numerics;

namespace Common.Core.Processes.UserInputs.Api;

public interface ICueWheelAimInputListener
{
    /// <summary>How far the pointer came, in screen pixels.</summary>
    event Action<Vector2>? onDrag;
    event Action? onBeginDrag;
    event Action? onEndDrag;
}
