using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Cue;

/// <summary>Arrows around the cue ball; its scene object is switched on and off.</summary>
public interface ICueRotationArrows
{
    SceneObject sceneObject { get; }
    void SetPosition(Vector3 worldPosition);
    void SetRotation(Quaternion rotation);
}
