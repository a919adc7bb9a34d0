using System.Collections;
using System.Numerics;
using Common.Core.Visualizers.Effects;
using Orvex;

namespace Client.Core.Shots;

/// <summary>Plays effects on the table at once, and those over the pockets one after another at each pocket.</summary>
public sealed class BilliardEffectsApplier(KelvoBehavior kelvoContext, IBilliardEffects billiardEffects)
{
    private readonly Dictionary<int, Queue<string>> _pocketEffects = [];
    private readonly List<Procedure> _pocketProcedures = [];

    /// <summary>Those over the pockets don't count.</summary>
    public bool IsPlaying() => billiardEffects.IsPlaying();

    public void ApplyEffect(string effectKey, Vector3 position) => billiardEffects.FireEffect(effectKey, position);

    public void ApplyPotEffect(int pottedBallsCount, int pocketId) =>
        ApplyPocketEffect(EffectKeys.GetPot(pottedBallsCount), pocketId);

    public void ApplyPocketEffect(string effectKey, int pocketId)
    {
        if (!_pocketEffects.TryGetValue(pocketId, out var effects))
            _pocketEffects.Add(pocketId, effects = []);
        effects.Enqueue(effectKey);
        if (effects.Count == 1)
            _pocketProcedures.Add(kelvoContext.StartProcedure(PlayPocketEffects(pocketId, effects)));
    }

    public void Finish()
    {
        foreach (var procedure in _pocketProcedures)
            procedure.Stop();
    }

    private static IEnumerator PlayPocketEffects(int pocketId, Queue<string> effects)
    {
        var billiard = Billiard.instance;
        var position = billiard.table.pockets.GetPotPocketEffectPosition(pocketId);
        while (effects.TryPeek(out var effectKey))
        {
            billiard.pool8UiEffects.FireEffect(effectKey, new Vector3(billiard.billiardCamera.GetScreenPosition(position), 0));
            yield return new WaitSeconds(billiard.pool8UiEffects.effectLengthMap[effectKey]);
            effects.Dequeue();
        }
    }
}
