using System.Collections;
using System.Numerics;
using Common.Core.Camera;
using Common.Core.Common.Api;
using Common.Core.Visualizers.Effects;
using Common.Core.Visualizers.Table;
using QuarnMobile.Processes;

namespace Common.Core.Processes.BallDropEffects;

/// <summary>Effects that play on the table at once.</summary>
public sealed class TableEffectsApplier(IBilliardEffects tableEffects)
{
    public void ApplyEffect(string effectKey, Vector3 position) => tableEffects.FireEffect(effectKey, position);

    public void Deinitialize() => tableEffects.Clear();
}

/// <summary>Effects over the pockets. At each pocket they play one after another.</summary>
/// <param name="start">Runs a process until the action that it gives is called.</param>
/// <param name="wait">What a process yields to go on after so many seconds.</param>
public sealed class UiEffectsApplier(
    IBilliardEffects pocketUiEffects, ITable table, IBilliardCamera billiardCamera, Func<IEnumerator, Action> start, Func<float, object> wait)
{
    private readonly Dictionary<int, Queue<string>> _pocketEffects = [];
    private Action? _stop;

    public UiEffectsApplier(IBilliardEffects pocketUiEffects, ITable table, IBilliardCamera billiardCamera,
        ParallelProcessor parallelProcessor, IExternalTimer externalTimer)
        : this(pocketUiEffects, table, billiardCamera, effects => parallelProcessor.StartProcess(() => effects).Interrupt, externalTimer.Delay) { }

    public void ApplyEffect(string effectKey, int pocketId)
    {
        if (_pocketEffects.TryGetValue(pocketId, out var effects))
        {
            effects.Enqueue(effectKey);
            return;
        }
        _pocketEffects.Add(pocketId, effects = new([effectKey]));
        _stop += start(PlayEffects(pocketId, effects));
    }

    public void ApplyPotEffect(int pottedBallsCount, int pocketId) =>
        ApplyEffect(EffectKeys.GetPot(pottedBallsCount), pocketId);

    public void Deinitialize()
    {
        _stop?.Invoke();
        pocketUiEffects.Clear();
    }

    private IEnumerator PlayEffects(int pocketId, Queue<string> effects)
    {
        var position = table.pockets.GetPotPocketEffectPosition(pocketId);
        while (true)
        {
            if (!effects.TryDequeue(out var effectKey))
            {
                yield return null;
                continue;
            }
            pocketUiEffects.FireEffect(effectKey, new Vector3(billiardCamera.GetScreenPosition(position), 0));
            yield return wait(pocketUiEffects.effectLengthMap[effectKey]);
        }
    }
}
