using System.Numerics;

namespace Common.Core.Processes.UserInputs.Api;

public interface IPointerClickListener
{
    /// <summary>The screen position, and whether the pointer was dragging.</summary>
    event Action<Vector2, bool>? onPointerClick;
}
