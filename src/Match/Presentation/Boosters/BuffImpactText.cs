using TextFormatting;

namespace Common.Pool.Core.Processes.CoreParametersBoosters;

internal static class BuffImpactText
{
    /// <summary>Rounded up to whole percents: in single precision, 0.3 times 100 is a little more than 30.</summary>
    public static string Format(float value) =>
        NumberHelpers.FormatWithSigns((int)MathF.Ceiling(MathF.Round(value * 100, 3)), Sign.Plus, Sign.Percent);
}
