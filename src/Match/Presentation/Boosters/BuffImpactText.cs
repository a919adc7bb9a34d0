using TextFormatting;

namespace Common.Pool.Core.Processes.CoreParametersBoosters;

internal static class BuffImpactText
{
    /// <summary>In whole percents. Rounded up, nearly every straight shot would promise one more than the glove's card.</summary>
    public static string Format(float value) =>
        NumberHelpers.FormatWithSigns((int)MathF.Round(value * 100), Sign.Plus, Sign.Percent);
}
