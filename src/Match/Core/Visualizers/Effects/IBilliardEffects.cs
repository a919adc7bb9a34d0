using System.Numerics;

namespace Common.Core.Visualizers.Effects;

public interface IBilliardEffects
{
    /// <summary>In seconds, by effect key.</summary>
    IReadOnlyDictionary<string, float> effectLengthMap { get; }
    void FireEffect(string effectKey, Vector3 position);
    bool IsPlaying();

    void Clear();
}
