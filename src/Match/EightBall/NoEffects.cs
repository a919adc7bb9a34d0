/*
 * Stands in for the effects of a table where none are to be seen or heard: it fires nothing and
 * reports each effect as zero seconds long.
 */
using System.Numerics;
using Common.Core.Visualizers.Effects;

namespace Client.Core;

internal sealed class NoEffects : IBilliardEffects
{
    /// <summary>
    /// Built by reflection from the public fields of EffectKeys, so a key added there gets its
    /// entry here. The fields must be static strings with distinct values, or building the map
    /// throws.
    /// </summary>
    public IReadOnlyDictionary<string, float> effectLengthMap { get; } =
        typeof(EffectKeys).GetFields().ToDictionary(key => (string)key.GetValue(null)!, _ => 0f);

    public void FireEffect(string effectKey, Vector3 position) { }

    public bool IsPlaying() => false;

    public void Clear() { }
}
