using System.Text;
using QuarnMobile.MathHelpers;

namespace Common.Ui.Views.Equipment;

/// <summary>How the advantage of one cue over another is shown.</summary>
public class CueParameterCompareView
{
    private const string Name = nameof(CueParameterCompareView);

    /// <summary>The advantage over a cue without the parameter.</summary>
    public float maxCompareAdvantage;

    /// <summary>From the relative to the displayed advantage.</summary>
    public List<Remapper.PointAssociation> advantageRemapPoints = [];

    /// <summary>Tells every fault, each in a line.</summary>
    public void Validate(StringBuilder errors)
    {
        if (maxCompareAdvantage <= 0)
            errors.AppendLine($"{Name}: maxCompareAdvantage must be greater than 0");
        Remapper.PointAssociation? previous = null;
        foreach (var point in advantageRemapPoints)
        {
            if (point.source < 0)
                errors.AppendLine($"{Name}: Advantage Remap source must be >= 0. Found {point.source}");
            if (point.source > maxCompareAdvantage)
                errors.AppendLine(
                    $"{Name}: Advantage Remap source must be <= maxCompareAdvantage. Found {point.source} when maxCompareAdvantage = {maxCompareAdvantage}");
            if (point.target < 0)
                errors.AppendLine($"{Name}: Advantage Remap target must be >= 0. Found {point.target}");
            if (point.target > 1)
                errors.AppendLine($"{Name}: Advantage Remap target must be <= 1. Found {point.target}");
            if (point.source <= previous?.source)
                errors.AppendLine($"{Name}: Source Values must be sorted ascending. Found {point.source} after {previous.source}");
            if (point.target <= previous?.target)
                errors.AppendLine($"{Name}: Target Values must be sorted ascending. Found {point.target} after {previous.target}");
            previous = point;
        }
    }
}
