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
