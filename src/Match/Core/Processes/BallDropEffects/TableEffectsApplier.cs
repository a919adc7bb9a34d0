using System.Numerics;
using Common.Core.Visualizers.Effects;

namespace Common.Core.Processes.BallDropEffects;

/// <summary>Effects that play on the table at once.</summary>
public sealed class TableEffectsApplier(IBilliardEffects tableEffects)
{
    public void ApplyEffect(string effectKey, Vector3 position) => tableEffects.FireEffect(effectKey, position);

    public void Deinitialize() => tableEffects.Clear();
}
