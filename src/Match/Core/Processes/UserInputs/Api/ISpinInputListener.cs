using System.Numerics;
using Orvex;

namespace Common.Core.Processes.UserInputs.Api;

/// <summary>Drags on the picture of the cue ball's face, in screen pixels.</summary>
public interface ISpinInputListener
{
    /// <summary>The pointer's position and how far it came.</summary>
    event Action<Vector2, Vector2>? onDrag;
    event Action<Vector2>? onBeginDrag;
    event Action<Vector2>? onEndDrag;

    RectTransform dragZoneTransform { get; }

    // in the drag zone's space
    float aimZoneRadius { get; }
    Vector3 defaultAimLocalPosition { get; }
}
