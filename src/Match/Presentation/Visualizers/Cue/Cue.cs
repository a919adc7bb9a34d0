/*
 * Holds at most one cue, made from a prefab and raised 0.05 above this object; Prepare destroys
 * the former one before making the next, and Tick does nothing until then.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Cue;

public sealed class Cue : KelvoBehavior, ICue
{
    private readonly float _cueHeight = 0.05f;
    private CueVisualization? _cue;

    public CueVisualization? cueVisualization => _cue;

    ICueVisualization? ICue.cueVisualization => _cue;

    public void Prepare(SceneObject cuePrefab)
    {
        _cue?.sceneObject.Destroy();
        _cue = cuePrefab.Instantiate(transform).GetComponent<CueVisualization>()!;
        _cue.transform.localPosition = new Vector3(0, _cueHeight, 0);
        _cue.Prepare();
    }

    public void Tick(float deltaTime) => _cue?.Tick(deltaTime);
}
