namespace QuarnMobile.Ui.GuiElemetns;

/// <summary>The classic curves, from 0 at 0 to 1 at 1. Neither the time nor the result is limited.</summary>
public static class EasingFunctions
{
    private const float PiHalf = MathF.PI / 2;
    private const float PiDoubled = MathF.PI * 2;

    public static float Evaluate(EasingType easingType, float t) => GetEasingFunction(easingType)(t);

    public static Func<float, float> GetEasingFunction(EasingType easingType) => easingType switch
    {
        EasingType.Linear => Linear,
        EasingType.InQuad => InQuad,
        EasingType.OutQuad => OutQuad,
        EasingType.InOutQuad => InOutQuad,
        EasingType.InCubic => InCubic,
        EasingType.OutCubic => OutCubic,
        EasingType.InOutCubic => InOutCubic,
        EasingType.InQuart => InQuart,
        EasingType.OutQuart => OutQuart,
        EasingType.InOutQuart => InOutQuart,
        EasingType.InQuint => InQuint,
        EasingType.OutQuint => OutQuint,
        EasingType.InOutQuint => InOutQuint,
        EasingType.InSine => InSine,
        EasingType.OutSine => OutSine,
        EasingType.InOutSine => InOutSine,
        EasingType.InExpo => InExpo,
        EasingType.OutExpo => OutExpo,
        EasingType.InOutExpo => InOutExpo,
        EasingType.InCirc => InCirc,
        EasingType.OutCirc => OutCirc,
        EasingType.InOutCirc => InOutCirc,
        EasingType.InElastic => InElastic,
        EasingType.OutElastic => OutElastic,
        EasingType.InOutElastic => InOutElastic,
        EasingType.InBack => InBack,
        EasingType.OutBack => OutBack,
        EasingType.InOutBack => InOutBack,
        EasingType.InBounce => InBounce,
        EasingType.OutBounce => OutBounce,
        EasingType.InOutBounce => InOutBounce,
        _ => throw new Exception("Unknown easing type"),
    };

    public static float Linear(float t) => t;

    public static float InQuad(float t) => t * t;

    public static float OutQuad(float t) => 1 - InQuad(1 - t);

    public static float InOutQuad(float t) => t < .5f ? InQuad(2 * t) / 2 : 1 - InQuad(2 * (1 - t)) / 2;

    public static float InCubic(float t) => t * t * t;

    public static float OutCubic(float t) => 1 - InCubic(1 - t);

    public static float InOutCubic(float t) => t < .5f ? InCubic(2 * t) / 2 : 1 - InCubic(2 * (1 - t)) / 2;

    public static float InQuart(float t) => t * t * t * t;

    public static float OutQuart(float t) => 1 - InQuart(1 - t);

    public static float InOutQuart(float t) => t < .5f ? InQuart(2 * t) / 2 : 1 - InQuart(2 * (1 - t)) / 2;

    public static float InQuint(float t) => t * t * t * t * t;

    public static float OutQuint(float t) => 1 - InQuint(1 - t);

    public static float InOutQuint(float t) => t < .5f ? InQuint(2 * t) / 2 : 1 - InQuint(2 * (1 - t)) / 2;

    public static float InSine(float t) => 1 - MathF.Cos(t * PiHalf);

    public static float OutSine(float t) => MathF.Sin(t * PiHalf);

    public static float InOutSine(float t) => -.5f * (MathF.Cos(MathF.PI * t) - 1);

    /// <summary>Begins at 2⁻¹⁰, not at 0.</summary>
    public static float InExpo(float t) => MathF.Pow(2, 10 * (t - 1));

    public static float OutExpo(float t) => 1 - MathF.Pow(2, -10 * t);

    public static float InOutExpo(float t) => t < .5f ? InExpo(2 * t) / 2 : 1 - InExpo(2 * (1 - t)) / 2;

    public static float InCirc(float t) => 1 - MathF.Sqrt(1 - t * t);

    public static float OutCirc(float t) => 1 - InCirc(1 - t);

    public static float InOutCirc(float t) => t < .5f ? InCirc(2 * t) / 2 : 1 - InCirc(2 * (1 - t)) / 2;

    public static float InElastic(float t) => 1 - OutElastic(1 - t);

    public static float OutElastic(float t) => 1 + MathF.Pow(2, -10 * t) * MathF.Sin((t - .075f) * PiDoubled / .3f);

    public static float InOutElastic(float t) => t < .5f ? InElastic(2 * t) / 2 : 1 - InElastic(2 * (1 - t)) / 2;

    public static float InBack(float t) => t * t * (2.70158f * t - 1.70158f);

    public static float OutBack(float t) => 1 - InBack(1 - t);

    public static float InOutBack(float t) => t < .5f ? InBack(2 * t) / 2 : 1 - InBack(2 * (1 - t)) / 2;

    public static float InBounce(float t) => 1 - OutBounce(1 - t);

    public static float OutBounce(float t) => t switch
    {
        < 4 / 11f => Bow(t, 0, 0),
        < 8 / 11f => Bow(t, 6 / 11f, .75f),
        < 10 / 11f => Bow(t, 9 / 11f, .9375f),
        _ => Bow(t, 21 / 22f, .984375f),
    };

    public static float InOutBounce(float t) => t < .5f ? InBounce(2 * t) / 2 : 1 - InBounce(2 * (1 - t)) / 2;

    private static float Bow(float t, float middle, float height) => 7.5625f * (t - middle) * (t - middle) + height;
}

public enum EasingType
{
    Linear,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,
    InSine,
    OutSine,
    InOutSine,
    InExpo,
    OutExpo,
    InOutExpo,
    InCirc,
    OutCirc,
    InOutCirc,
    InElastic,
    OutElastic,
    InOutElastic,
    InBack,
    OutBack,
    InOutBack,
    InBounce,
    OutBounce,
    InOutBounce,
}

public static class Easings
{
    public static float Linear(float t) => t;

    public static float InQuad(float t) => t * t;

    public static float OutQuad(float t) => (2 - t) * t;

    public static float InOutQuad(float t) => t < .5f ? 2 * t * t : 4 * t - 2 * t * t - 1;
}

public sealed class EasingFunctionConfig(EasingType easingType)
{
    public float Evaluate(float t) => EasingFunctions.Evaluate(easingType, t);
}
