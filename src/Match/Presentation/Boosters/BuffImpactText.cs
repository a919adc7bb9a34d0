using TextFormatting;

namespace Common.Pool.Core.Processes.CoreParametersBoosters;

internal static class BuffImpactText
{
    /// <summary>Rounded up to whole percents.</summary>
    public static string Format(float value) =>
        NumberHelpers.FormatWithSigns((int)MathF.Ceiling(value * 100), Sign.Plus, Sign.Percent);
}
