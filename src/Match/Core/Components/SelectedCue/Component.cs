using Common.Core.Configuration.Predict;
using Common.DataTypes;
using Core.Configs.Cues;
using Orvex;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Common.Core.Components.SelectedCue;

public sealed class Component : IModel, IController, IEvents
{
    private readonly Predict.CueContext.IController _predictCueContextController;
    private readonly float _predictAfterHitDelay;
    private readonly CuesConfig _cuesConfig;
    private float _ballRadius;
    private DeckContext? _deckContext;

    public event Action? onCurrentCueChanged;

    public Component(float ballRadius, float predictAfterHitDelay, Predict.CueContext.IController predictCueContextController,
        DeckContext? deckContext, CuesConfig cuesConfig)
    {
        _ballRadius = ballRadius;
        _predictAfterHitDelay = predictAfterHitDelay;
        _predictCueContextController = predictCueContextController;
        _deckContext = deckContext;
        _cuesConfig = cuesConfig;
        RecalculateCueParams();
    }

    public bool hasContext => _deckContext != null;
    public quelnum maxSpin { get; private set; }
    public quelnum maxForce { get; private set; }
    public quelnum maxRawForce { get; private set; }
    public SceneObject cuePrefab => cue.cuePrefab;
    public SceneObject cuePreviewPrefab => cue.cuePreviewPrefab;
    public CuePredictParameters cuePredictParameters => cue.predict;
    public PredictConfig cuePredictConfig => cue.predictConfig;

    private DeckContext.Cue cue => _deckContext!.cue;

    public float GetNormalizedForce(float pullValue) => cue.forceControlScale.Evaluate(pullValue);

    public void RefreshCueSpecificationContext(float rawForce, CueLevelSpecification cueLevelSpecification, CuePredictParameters cuePredictParameters)
    {
        cue.cueRawForce = rawForce;
        cue.cueLevelSpecification = cueLevelSpecification;
        cue.predict.accuracyPredictCoefficient = cuePredictParameters.accuracyPredictCoefficient;
        cue.predict.bouncePredictCoefficient = cuePredictParameters.bouncePredictCoefficient;
        RecalculateCueParams();
    }

    public void SetBallRadius(float ballRadius)
    {
        _ballRadius = ballRadius;
        RecalculateCueParams();
    }

    public void SetCuePredictConfig(PredictConfig predictConfig)
    {
        cue.predictConfig = predictConfig;
        RecalculateCueParams();
    }

    public void ChangeCueDeck(DeckContext deckContext)
    {
        _deckContext = deckContext;
        RecalculateCueParams();
        onCurrentCueChanged?.Invoke();
    }

    private void RecalculateCueParams()
    {
        if (!hasContext)
            return;
        var level = cue.cueLevelSpecification;
        maxRawForce = (quelnum)MathF.Min(_cuesConfig.cueParameterViewRemapForce[^1].source, cue.cueRawForce);
        maxForce = (quelnum)level.force;
        maxSpin = (quelnum)level.spin;
        _predictCueContextController.Put(new Predict.CueContext.Context
        {
            predictConfig = cue.predictConfig,
            accuracyPredictLengthRange = GetPredictLengthRange(level.accuracy, cue.predict.accuracyPredictCoefficient),
            bouncePredictLengthRange = GetPredictLengthRange(level.bounce, cue.predict.bouncePredictCoefficient),
            predictAfterHitDelay = _predictAfterHitDelay,
        });
    }

    private Range<float> GetPredictLengthRange(float ballRadii, float coefficient) =>
        new(ballRadii * coefficient * _ballRadius, ballRadii * _ballRadius);
}
