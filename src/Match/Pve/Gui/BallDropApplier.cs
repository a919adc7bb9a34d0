using Billiard.Physics.Results;
using Client.Core.Shots;
using Common.Core.Processes.BallDropEffects;
using Common.Core.Pve.Rules;
using Common.Core.Visualizers.Effects;
using Common.DataTypes;

namespace Common.Core.Pve.Scenarios;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>Recognises trick shots as the balls drop, praises them and counts them for likes.</summary>
internal sealed class BallDropApplier
{
    private readonly PveMatch _match;
    private readonly TableEffectsApplier _tableEffectsApplier;
    private readonly UiEffectsApplier _uiEffectsApplier;
    private ShotLog _shot;
    private int _pottedCount;

    public BallDropApplier(CoreScenarioContext context, IBilliardEffects pocketUiEffects)
    {
        _match = context.match;
        _tableEffectsApplier = new TableEffectsApplier(_match.stage.effects);
        _uiEffectsApplier = new UiEffectsApplier(
            pocketUiEffects, _match.stage.table, _match.stage.billiardCamera, context.parallelProcessor, context.externalTimer);
        _match.components.fallingBalls.onBallDropped += OnBallDropped;
        _match.simulator.onSimulationResult += OnSimulationResult;
        _match.simulator.onSimulationChanged += OnSimulationChanged;
    }

    private int cueBallId => _match.balls.cueBall.physBallId;
    private MatchLikes likes => _match.components.matchLikes;

    public void Deinitialize()
    {
        _match.components.fallingBalls.onBallDropped -= OnBallDropped;
        _match.simulator.onSimulationResult -= OnSimulationResult;
        _match.simulator.onSimulationChanged -= OnSimulationChanged;
        _tableEffectsApplier.Deinitialize();
        _uiEffectsApplier.Deinitialize();
    }

    private void OnSimulationChanged()
    {
        if (_match.simulator.isSimulating)
            (_shot, _pottedCount) = (new ShotLog(cueBallId), 0);
        else if (_pottedCount > 1)
            likes.AddHitCombo(_pottedCount switch { 2 => HitCombo.DoublePot, 3 => HitCombo.TriplePot, 4 => HitCombo.QuadroPot, _ => HitCombo.MultiPot });
    }

    private void OnSimulationResult(SimulationResult result) => _shot.Add(result);

    private void OnBallDropped(int pocketId, BilliardBall ball)
    {
        var isCueBall = ball.physBallId == cueBallId;
        _tableEffectsApplier.ApplyEffect(isCueBall ? EffectKeys.CueBallPocket : EffectKeys.RightPocket, _match.stage.table.pockets.GetPocketEffectPosition(pocketId));
        if (isCueBall)
            return;

        var pocket = Array.Find(_match.context.tableConfig.pockets, pocket => pocket.id == pocketId);
        var tricks = TrickShots.Find(_shot, cueBallId, ball.physBallId, [.. pocket.entryWallSegments.Keys]).ToArray();
        foreach (var trick in tricks)
        {
            likes.AddHitCombo(Enum.Parse<HitCombo>($"{trick}"));
            _uiEffectsApplier.ApplyEffect($"{trick}Effect", pocketId);
        }

        // one praise is enough for the first ball
        if (++_pottedCount > 1 || tricks.Length == 0)
            _uiEffectsApplier.ApplyPotEffect(_pottedCount, pocketId);
        likes.AddBallPocketed();
    }
}
