using Common.Core.Components.Predict.LastShownNicePredict;
using Common.Pool.Core.Processes.CoreParametersBoosters;
using static Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster;
using static Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;

namespace Common.Core.Processes.CoreParametersBoosters;

public class BuffImpactTests : IModel
{
    private readonly CoreParametersBoosterBuffImpactCalculator _calculator;
    private float? _angle;
    private bool _isForbidden;

    public BuffImpactTests() => _calculator = new(this, new TestMatch([default]).selectedCue);

    public bool IsHitBallForbidden() => _isForbidden;

    public bool IsBounceExists() => true;

    public float? GetAccuracyPredictAngle() => _angle;

    private float Calculate(params BaseEffect[] effects) => _calculator.CalculateBuffImpact(new Buff { effects = effects });

    // both coefficients are 0.35: longer lines count fully across and along the shot
    [Theory]
    [InlineData(null, 0, 0, 0.2f)]
    [InlineData(0f, 0, 0.2f, 0.2f)]
    [InlineData(90f, 0.1f, 0.32f, 0)]
    [InlineData(45f, 0.025925875f, 0.2311112f, 0.025925875f)]
    public void LongerLinesAreWorthTheMoreTheNearerTheShotIsToTheirAngle(
        float? angle, float accuracyPredict, float accuracyBoth, float bouncePredictOrBounce)
    {
        _angle = angle;
        Assert.Equal(accuracyPredict, Calculate(new AccuracyPredictBuffEffect { value = 0.1f }), 1e-5f);
        Assert.Equal(accuracyBoth,
            Calculate(new AccuracyPredictBuffEffect { value = 0.1f }, new AccuracyBuffEffect { value = 0.2f }), 1e-5f);
        Assert.Equal(bouncePredictOrBounce, angle == null
            ? Calculate(new BounceBuffEffect { value = 0.2f }, new BouncePredictBuffEffect { value = 0.1f })
            : Calculate(new BouncePredictBuffEffect { value = angle == 0 ? 0.2f : 0.1f }), 1e-5f);
    }

    [Fact]
    public void ForbiddenBallLeavesNothingOfTheBounce()
    {
        Assert.Equal(0.2f, Calculate(new BounceBuffEffect { value = 0.2f }));
        _isForbidden = true;
        Assert.Equal(0, Calculate(new BounceBuffEffect { value = 0.2f }));
    }

    [Fact]
    public void EffectsThatDoNotBelongTogetherAreRefused()
    {
        Assert.Throws<ArgumentOutOfRangeException>(() => Calculate(new SpinBuffEffect()));
        Assert.Throws<ArgumentOutOfRangeException>(() => Calculate(new BounceBuffEffect(), new AccuracyPredictBuffEffect()));
        Assert.Throws<ArgumentOutOfRangeException>(() => Calculate());
    }

    [Theory]
    [InlineData(0.3f, "+30%")] // a little more than 0.3 in binary
    [InlineData(0.251f, "+26%")]
    [InlineData(0f, "+0%")]
    public void PercentsAreRoundedUp(float value, string text) =>
        Assert.Equal(text, ForceBuffImpactContextFactory.FormatImpactValue(value));
}
