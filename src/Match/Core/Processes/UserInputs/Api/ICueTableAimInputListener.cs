using System.Numerics;

namespace Common.Core.Processes.UserInputs.Api;

/// <summary>Drags anywhere on the table, in screen pixels.</summary>
public interface ICueTableAimInputListener
{
    event Action<Vector2>? onBeginDrag;

    /// <summary>The pointer's position and how far it came.</summary>
    event Action<Vector2, Vector2>? onDrag;
    event Action<Vector2>? onEndDrag;
}
