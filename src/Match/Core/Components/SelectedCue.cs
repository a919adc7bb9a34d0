/*
 * Holds the cue in play and turns its specification into force and spin limits and prediction
 * ranges. BaseComponent owns the deck context; on a change of deck, specification, ball radius or
 * predict config it asks the subclass's GetAbilities for new numbers, stores them and puts a fresh
 * context into the predict component. Component takes the level's force and spin as they are,
 * while LegacyComponent gets them from the configuration and the table's difficulty. Until a deck
 * is set, members that read the cue throw, so check hasContext first.
 */
using Common.Core.Configuration.Predict;
using Common.DataTypes;
using Core.Configs.Cues;
using Core.Configs.TableDifficulty;
using Orvex;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Common.Core.Components.SelectedCue;

/// <summary>The cue that a participant plays with.</summary>
public class DeckContext
{
    public Cue cue = null!;

    public class Cue
    {
        public string key = null!;
        public int levelIndex;
        /// <summary>
        /// Feeds maxRawForce, while the force in cueLevelSpecification feeds maxForce.
        /// </summary>
        public float cueRawForce;
        public CueLevelSpecification cueLevelSpecification = null!;
        public CuePredictParameters predict = null!;

        /// <summary>From the cue's pull to a part of its force.</summary>
        public Curve forceControlScale = null!;
        public PredictConfig predictConfig = null!;
        public SceneObject cuePrefab = null!;
        public SceneObject cuePreviewPrefab = null!;
    }
}

public interface IModel
{
    quelnum maxSpin { get; }
    quelnum maxForce { get; }
    quelnum maxRawForce { get; }
    SceneObject cuePrefab { get; }
    SceneObject cuePreviewPrefab { get; }
    bool hasContext { get; }
    CuePredictParameters cuePredictParameters { get; }
    PredictConfig cuePredictConfig { get; }
    float GetNormalizedForce(float pullValue);
}

public interface IController
{
    void RefreshCueSpecificationContext(float rawForce, CueLevelSpecification cueLevelSpecification, CuePredictParameters cuePredictParameters);
    void SetBallRadius(float ballRadius);
    void SetCuePredictConfig(PredictConfig predictConfig);
    void ChangeCueDeck(DeckContext deckContext);
}

public interface IEvents
{
    event Action? onCurrentCueChanged;
}

/// <summary>The cue on the table. What its parameters are worth depends on the match.</summary>
public abstract class BaseComponent(
    float ballRadius, float predictAfterHitDelay, Predict.CueContext.IController predictCueContextController)
    : IModel, IController, IEvents
{
    /// <summary>
    /// Null until a deck is set, and recalculation is skipped as long as it is.
    /// </summary>
    private DeckContext? _deckContext;

    public event Action? onCurrentCueChanged;

    public bool hasContext => _deckContext != null;

    /// <summary>
    /// This and the next two limits are cached by RecalculateCueParams and keep their default value
    /// until a deck is set.
    /// </summary>
    public quelnum maxSpin { get; private set; }
    public quelnum maxForce { get; private set; }
    public quelnum maxRawForce { get; private set; }

    public SceneObject cuePrefab => cue.cuePrefab;
    public SceneObject cuePreviewPrefab => cue.cuePreviewPrefab;
    public CuePredictParameters cuePredictParameters => cue.predict;
    public PredictConfig cuePredictConfig => cue.predictConfig;

    /// <summary>
    /// The initializer reads the constructor parameter, but in methods the name means this
    /// property, so GetAbilities sees the radius from the last SetBallRadius.
    /// </summary>
    protected float ballRadius { get; private set; } = ballRadius;

    /// <summary>
    /// The null-forgiving mark checks nothing: without a deck context this throws
    /// NullReferenceException.
    /// </summary>
    private DeckContext.Cue cue => _deckContext!.cue;

    public float GetNormalizedForce(float pullValue) => cue.forceControlScale.Evaluate(pullValue);

    /// <summary>
    /// Updates the cue in play without raising onCurrentCueChanged, and needs a deck context.
    /// </summary>
    public void RefreshCueSpecificationContext(float rawForce, CueLevelSpecification cueLevelSpecification, CuePredictParameters cuePredictParameters)
    {
        cue.cueRawForce = rawForce;
        cue.cueLevelSpecification = cueLevelSpecification;
        // Copies only the two coefficients into the existing object, so a reference obtained from
        // cuePredictParameters sees them too.
        cue.predict.accuracyPredictCoefficient = cuePredictParameters.accuracyPredictCoefficient;
        cue.predict.bouncePredictCoefficient = cuePredictParameters.bouncePredictCoefficient;
        RecalculateCueParams();
    }

    /// <summary>
    /// Works without a deck as well: the radius is kept and used once a deck arrives.
    /// </summary>
    public void SetBallRadius(float ballRadius)
    {
        this.ballRadius = ballRadius;
        RecalculateCueParams();
    }

    public void SetCuePredictConfig(PredictConfig predictConfig)
    {
        // Written into the deck's own cue, so the DeckContext that the caller passed in changes
        // too.
        cue.predictConfig = predictConfig;
        RecalculateCueParams();
    }

    public void ChangeCueDeck(DeckContext deckContext)
    {
        SetCueDeck(deckContext);
        // Raised after the recalculation, so handlers read the new cue's limits.
        onCurrentCueChanged?.Invoke();
    }

    /// <summary>
    /// Raises no event, which lets a subclass set its initial deck quietly. Null leaves the earlier
    /// limits and predict context as they were.
    /// </summary>
    protected void SetCueDeck(DeckContext? deckContext)
    {
        _deckContext = deckContext;
        RecalculateCueParams();
    }

    protected abstract Abilities GetAbilities(DeckContext.Cue cue);

    private void RecalculateCueParams()
    {
        // SetBallRadius and a null deck can lead here with no cue to compute from.
        if (!hasContext)
            return;

        var abilities = GetAbilities(cue);
        maxRawForce = (quelnum)abilities.maxRawForce;
        maxForce = (quelnum)abilities.maxForce;
        maxSpin = (quelnum)abilities.maxSpin;
        // A new Context each time, so one handed over earlier keeps its old ranges.
        predictCueContextController.Put(new Predict.CueContext.Context
        {
            predictConfig = cue.predictConfig,
            accuracyPredictLengthRange = abilities.accuracyPredictLengthRange,
            bouncePredictLengthRange = abilities.bouncePredictLengthRange,
            predictAfterHitDelay = predictAfterHitDelay,
        });
    }

    /// <summary>
    /// Carries the results as floats; RecalculateCueParams converts the three limits to quelnum.
    /// </summary>
    protected readonly record struct Abilities(
        float maxRawForce, float maxForce, float maxSpin,
        Range<float> accuracyPredictLengthRange, Range<float> bouncePredictLengthRange);
}

/// <summary>For matches whose server has worked out already what the cue's parameters are worth.</summary>
public sealed class Component : BaseComponent
{
    private readonly CuesConfig _cuesConfig;

    public Component(float ballRadius, float predictAfterHitDelay, Predict.CueContext.IController predictCueContextController,
        DeckContext? deckContext, CuesConfig cuesConfig) : base(ballRadius, predictAfterHitDelay, predictCueContextController)
    {
        // Must come before SetCueDeck, which calls GetAbilities at once for a non-null deck and
        // would find this field null.
        _cuesConfig = cuesConfig;
        SetCueDeck(deckContext);
    }

    protected override Abilities GetAbilities(DeckContext.Cue cue)
    {
        var (level, predict) = (cue.cueLevelSpecification, cue.predict);
        // Raw force is capped by the last remap entry's source, with no lower bound: if that
        // source is 100, 120 becomes 100 and 80 stays 80. An empty remap list throws.
        return new Abilities(
            MathF.Min(_cuesConfig.cueParameterViewRemapForce[^1].source, cue.cueRawForce), level.force, level.spin,
            CueFormulas.GetPredictLengthRange(level.accuracy, ballRadius, predict.accuracyPredictCoefficient),
            CueFormulas.GetPredictLengthRange(level.bounce, ballRadius, predict.bouncePredictCoefficient));
    }
}

/// <summary>For matches that work out themselves what the cue's parameters are worth on their table.</summary>
public sealed class LegacyComponent(
    CuesConfig cuesConfig, TableDifficulty tableDifficulty, float ballRadius, float predictAfterHitDelay,
    Predict.CueContext.IController predictCueContextController)
    : BaseComponent(ballRadius, predictAfterHitDelay, predictCueContextController)
{
    /// <summary>
    /// First runs after ChangeCueDeck, since the constructor sets no deck. Here ballRadius is the
    /// inherited property, not the constructor parameter, so a later SetBallRadius counts.
    /// </summary>
    protected override Abilities GetAbilities(DeckContext.Cue cue)
    {
        var (level, predict) = (cue.cueLevelSpecification, cue.predict);
        // a booster can raise the force above what the force control knows how to show
        var shownForces = cuesConfig.cueParameterViewRemapForce;
        // Raw force is held at both ends: with first and last sources of 10 and 100, 5 becomes 10
        // and 120 becomes 100. Clamp throws if the first source exceeds the last.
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
