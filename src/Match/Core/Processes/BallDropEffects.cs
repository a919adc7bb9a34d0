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
public sealed class UiEffectsApplier
{
    private readonly IBilliardEffects _pocketUiEffects;
    private readonly ITable _table;
    private readonly IBilliardCamera _billiardCamera;
    private readonly IExternalTimer _externalTimer;
    private readonly Queue<string>[] _pocketEffects;
    private readonly IProcessHandler[] _pocketEffectsProcessHandlers;

    public UiEffectsApplier(IBilliardEffects pocketUiEffects, ITable table, IBilliardCamera billiardCamera,
        ParallelProcessor parallelProcessor, IExternalTimer externalTimer)
    {
        _pocketUiEffects = pocketUiEffects;
        _table = table;
        _billiardCamera = billiardCamera;
        _externalTimer = externalTimer;
        var pocketIds = Enumerable.Range(0, table.pockets.GetPocketsCount()).ToArray();
        _pocketEffects = [.. pocketIds.Select(_ => new Queue<string>())];
        _pocketEffectsProcessHandlers = [.. pocketIds.Select(id => parallelProcessor.StartProcess(() => PlayEffects(id)))];
    }

    public void ApplyEffect(string effectKey, int pocketId) => _pocketEffects[pocketId].Enqueue(effectKey);

    public void ApplyPotEffect(int pottedBallsCount, int pocketId) =>
        ApplyEffect(EffectKeys.GetPot(pottedBallsCount), pocketId);

    public void Deinitialize()
    {
        foreach (var handler in _pocketEffectsProcessHandlers)
            handler.Interrupt();
        _pocketUiEffects.Clear();
    }

    private IEnumerator PlayEffects(int pocketId)
    {
        var position = _table.pockets.GetPotPocketEffectPosition(pocketId);
        var effects = _pocketEffects[pocketId];
        while (true)
        {
            if (!effects.TryDequeue(out var effectKey))
            {
                yield return null;
                continue;
            }
            var length = _pocketUiEffects.effectLengthMap[effectKey];
            _pocketUiEffects.FireEffect(effectKey, new Vector3(_billiardCamera.GetScreenPosition(position), 0));
            yield return _externalTimer.Delay(length);
        }
    }
}
