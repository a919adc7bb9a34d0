using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Cue;

/// <summary>The place of the cue on the table.</summary>
public interface ICue
{
    /// <summary>None before the first cue is prepared.</summary>
    ICueVisualization? cueVisualization { get; }

    /// <summary>Replaces the cue by a copy of this one.</summary>
    void Prepare(SceneObject cuePrefab);
}

/// <summary>Arrows around the cue ball; its scene object is switched on and off.</summary>
public interface ICueRotationArrows
{
    SceneObject sceneObject { get; }
    void SetPosition(Vector3 worldPosition);
    void SetRotation(Quaternion rotation);
}

public interface ICueVisualization
{
    void SetActive(bool isActive);

    /// <param name="ballRadius">Of the cue ball.</param>
    /// <param name="ballPosition">In the scene.</param>
    /// <param name="hitDirection">In the table's plane.</param>
    /// <param name="hitPosition">Where the cue strikes the ball's face.</param>
    /// <param name="cuePullValue">From 0 to 1.</param>
    /// <param name="angle">In degrees.</param>
    /// <param name="hitting">Whether the stroke runs.</param>
    /// <param name="hittingPercent">How much of the stroke is done, from 0 to 1.</param>
    void RefreshPosition(float ballRadius, Vector3 ballPosition, Vector3 hitDirection, Vector2 hitPosition,
        float cuePullValue, float angle, bool hitting, float hittingPercent);
}
