using Core.Configs.Cues;
using Core.Configs.TableDifficulty;

namespace Common.Core.Components.SelectedCue;

/// <summary>For matches that work out themselves what the cue's parameters are worth on their table.</summary>
public sealed class LegacyComponent(
    CuesConfig cuesConfig, TableDifficulty tableDifficulty, float ballRadius, float predictAfterHitDelay,
    Predict.CueContext.IController predictCueContextController)
    : BaseComponent(ballRadius, predictAfterHitDelay, predictCueContextController)
{
    protected override Abilities GetAbilities(DeckContext.Cue cue)
    {
        var (level, predict) = (cue.cueLevelSpecification, cue.predict);
        // a booster can raise the force above what the force control knows how to show
        var shownForces = cuesConfig.cueParameterViewRemapForce;
        return new Abilities(
            float.Clamp(cue.cueRawForce, shownForces[0].source, shownForces[^1].source),
            cuesConfig.GetCueMaxForce(level.force, tableDifficulty.targetCueForceValue),
            cuesConfig.GetCueMaxSpin(level.spin, tableDifficulty.targetCueSpinValue),
            cuesConfig.GetAccuracyPredictLengthRange(
                level.accuracy, tableDifficulty.targetCueAccuracyValue, ballRadius, predict.accuracyPredictCoefficient),
            cuesConfig.GetBouncePredictLengthRange(
                level.bounce, tableDifficulty.targetCueBounceValue, ballRadius, predict.bouncePredictCoefficient));
    }
}
