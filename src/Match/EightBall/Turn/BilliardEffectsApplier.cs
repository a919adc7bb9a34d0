using System.Numerics;
using Common.Core.Processes.BallDropEffects;
using Common.Core.Visualizers.Effects;
using Orvex;

namespace Client.Core.Shots;

/// <summary>Plays effects on the table at once, and those over the pockets one after another at each pocket.</summary>
public sealed class BilliardEffectsApplier(KelvoBehavior kelvoContext, IBilliardEffects billiardEffects)
{
    private readonly UiEffectsApplier _pocketEffects = new(Billiard.instance.pool8UiEffects, Billiard.instance.table, Billiard.instance.billiardCamera,
        effects => kelvoContext.StartProcedure(effects).Stop, static seconds => new WaitSeconds(seconds));

    /// <summary>Those over the pockets don't count.</summary>
    public bool IsPlaying() => billiardEffects.IsPlaying();

    public void ApplyEffect(string effectKey, Vector3 position) => billiardEffects.FireEffect(effectKey, position);

    public void ApplyPotEffect(int pottedBallsCount, int pocketId) => _pocketEffects.ApplyPotEffect(pottedBallsCount, pocketId);

    public void ApplyPocketEffect(string effectKey, int pocketId) => _pocketEffects.ApplyEffect(effectKey, pocketId);

    public void Finish() => _pocketEffects.Deinitialize();
}
