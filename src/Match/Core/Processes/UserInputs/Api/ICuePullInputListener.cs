using System.Numerics;
using Orvex;

namespace Common.Core.Processes.UserInputs.Api;

public interface ICuePullInputListener
{
    event Action<PointerEvent>? onPointerDown;
    event Action<PointerEvent>? onPointerUp;
    event Action<PointerEvent>? onPointerExit;

    /// <summary>The pointer's position and how far it came, in screen pixels.</summary>
    event Action<Vector2, Vector2>? onDrag;

    /// <summary>The pull is measured in its space.</summary>
    RectTransform referenceParentTransform { get; }

    /// <summary>The way of a full pull.</summary>
    float maxOffset { get; }
}
