using Common.Ui.Views.Equipment;
using QuarnMobile.MathHelpers;

namespace Common.Ui.CueParametersHelpers;

/// <summary>Tells which of two cues has more of a parameter, and by how much.</summary>
public static class ComparisionHelper
{
    public static ComparisionResult Compare(float firstValue, float secondValue, CueParameterCompareView view)
    {
        var (mode, advantage) = firstValue.CompareTo(secondValue) switch
        {
            0 => (AdvantageMode.Equal, 0),
            > 0 => (AdvantageMode.First, NormalizeAdvantage(secondValue, firstValue, view)),
            < 0 => (AdvantageMode.Second, NormalizeAdvantage(firstValue, secondValue, view)),
        };
        return new ComparisionResult
        {
            advantageMode = mode,
            advantageScaledValue = Remapper.Remap(advantage, view.advantageRemapPoints),
        };
    }

    /// <summary>The gain over the lower value, at most as much again.</summary>
    public static float NormalizeAdvantage(float lowerValue, float greaterValue, CueParameterCompareView view) =>
        lowerValue == 0 ? view.maxCompareAdvantage : Math.Min((greaterValue - lowerValue) / lowerValue, 1);
}

public class ComparisionResult
{
    public AdvantageMode advantageMode;

    /// <summary>How much of the bar of the better cue to fill, from 0 to 1.</summary>
    public float advantageScaledValue;
}

public enum AdvantageMode
{
    First,
    Equal,
    Second,
}
