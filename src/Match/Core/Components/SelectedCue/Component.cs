/*
 * Takes the level's force and spin unchanged, caps the raw force and scales the prediction lengths
 * by the ball radius.
 */
using Core.Configs.Cues;
using QuarnMobile.MathHelpers;

namespace Common.Core.Components.SelectedCue;

/// <summary>For matches whose server has worked out already what the cue's parameters are worth.</summary>
public sealed class Component : BaseComponent
{
    private readonly CuesConfig _cuesConfig;

    public Component(float ballRadius, float predictAfterHitDelay, Predict.CueContext.IController predictCueContextController,
        DeckContext? deckContext, CuesConfig cuesConfig) : base(ballRadius, predictAfterHitDelay, predictCueContextController)
    {
        // Assigned before SetCueDeck, which may call GetAbilities at once.
        _cuesConfig = cuesConfig;
        SetCueDeck(deckContext);
    }

    protected override Abilities GetAbilities(DeckContext.Cue cue)
    {
        var (level, predict) = (cue.cueLevelSpecification, cue.predict);
        return new Abilities(
            MathF.Min(_cuesConfig.cueParameterViewRemapForce[^1].source, cue.cueRawForce), level.force, level.spin,
            GetPredictLengthRange(level.accuracy, predict.accuracyPredictCoefficient),
            GetPredictLengthRange(level.bounce, predict.bouncePredictCoefficient));
    }

    /// <summary>
    /// Lengths come in ball radii: 10 radii with coefficient 0.5 and radius 2 give a range from 10
    /// to 20. The radius is the inherited property, so SetBallRadius affects it.
    /// </summary>
    private Range<float> GetPredictLengthRange(float ballRadii, float coefficient) =>
        new(ballRadii * coefficient * ballRadius, ballRadii * ballRadius);
}
