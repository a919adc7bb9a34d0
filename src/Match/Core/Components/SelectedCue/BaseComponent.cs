/*
 * Owns the deck context of the cue in play and keeps the values derived from it up to date. Each
 * setter stores its input and then runs RecalculateCueParams, which gets the numbers from the
 * subclass's GetAbilities, caches the limits and puts the ranges into the predict component. Only
 * ChangeCueDeck raises the event.
 */
using Common.Core.Configuration.Predict;
using Common.DataTypes;
using Orvex;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Common.Core.Components.SelectedCue;

/// <summary>The cue on the table. What its parameters are worth depends on the match.</summary>
public abstract class BaseComponent(
    float ballRadius, float predictAfterHitDelay, Predict.CueContext.IController predictCueContextController)
    : IModel, IController, IEvents
{
    private DeckContext? _deckContext;

    public event Action? onCurrentCueChanged;

    public bool hasContext => _deckContext != null;

    /// <summary>
    /// This and the next two limits change only in RecalculateCueParams.
    /// </summary>
    public quelnum maxSpin { get; private set; }
    public quelnum maxForce { get; private set; }
    public quelnum maxRawForce { get; private set; }

    public SceneObject cuePrefab => cue.cuePrefab;
    public SceneObject cuePreviewPrefab => cue.cuePreviewPrefab;
    public CuePredictParameters cuePredictParameters => cue.predict;
    public PredictConfig cuePredictConfig => cue.predictConfig;

    protected float ballRadius { get; private set; } = ballRadius;

    /// <summary>
    /// Throws NullReferenceException without a deck, and so do the members that go through it.
    /// </summary>
    private DeckContext.Cue cue => _deckContext!.cue;

    public float GetNormalizedForce(float pullValue) => cue.forceControlScale.Evaluate(pullValue);

    public void RefreshCueSpecificationContext(float rawForce, CueLevelSpecification cueLevelSpecification, CuePredictParameters cuePredictParameters)
    {
        cue.cueRawForce = rawForce;
        cue.cueLevelSpecification = cueLevelSpecification;
        // Overwrites the coefficients in place, so holders of this predict object see them.
        cue.predict.accuracyPredictCoefficient = cuePredictParameters.accuracyPredictCoefficient;
        cue.predict.bouncePredictCoefficient = cuePredictParameters.bouncePredictCoefficient;
        RecalculateCueParams();
    }

    /// <summary>
    /// Allowed before a deck is set; the stored radius is used once one arrives.
    /// </summary>
    public void SetBallRadius(float ballRadius)
    {
        this.ballRadius = ballRadius;
        RecalculateCueParams();
    }

    public void SetCuePredictConfig(PredictConfig predictConfig)
    {
        cue.predictConfig = predictConfig;
        RecalculateCueParams();
    }

    public void ChangeCueDeck(DeckContext deckContext)
    {
        SetCueDeck(deckContext);
        // Comes last, so handlers already read the new cue's limits.
        onCurrentCueChanged?.Invoke();
    }

    /// <summary>
    /// Lets a subclass set its first deck without the event. Null leaves the earlier limits in
    /// place.
    /// </summary>
    protected void SetCueDeck(DeckContext? deckContext)
    {
        _deckContext = deckContext;
        RecalculateCueParams();
    }

    /// <summary>
    /// Runs only with a deck set, possibly from a subclass constructor, so the fields it reads must
    /// be assigned before SetCueDeck.
    /// </summary>
    protected abstract Abilities GetAbilities(DeckContext.Cue cue);

    private void RecalculateCueParams()
    {
        if (!hasContext)
            return;

        var abilities = GetAbilities(cue);
        maxRawForce = (quelnum)abilities.maxRawForce;
        maxForce = (quelnum)abilities.maxForce;
        maxSpin = (quelnum)abilities.maxSpin;
        predictCueContextController.Put(new Predict.CueContext.Context
        {
            predictConfig = cue.predictConfig,
            accuracyPredictLengthRange = abilities.accuracyPredictLengthRange,
            bouncePredictLengthRange = abilities.bouncePredictLengthRange,
            predictAfterHitDelay = predictAfterHitDelay,
        });
    }

    protected readonly record struct Abilities(
        float maxRawForce, float maxForce, float maxSpin,
        Range<float> accuracyPredictLengthRange, Range<float> bouncePredictLengthRange);
}
