/*
 * Gathers the cues and the point tables that turn their level parameters into shown values. The
 * lookups search the arrays by key or rarity. Validate first compares the range of each table with
 * the cues' levels, then has ValidatePoints check the single points, and ends with the compare
 * view's own check. Faults go into one StringBuilder, so that a caller sees them together.
 */
using System.Text;
using Common.Core.Configuration.Predict;
using Common.DataTypes;
using Common.Ui.Views.Equipment;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Core.Configs.Cues;

/// <summary>The cues, and how their level parameters are shown.</summary>
public class CuesConfig : CueFormulas
{
    public CueConfig[] cues = [];
    public CueRarityView[] cueRarityViews = [];
    public float cueParametersViewMax;
    /// <summary>
    /// A point's source is the cue's parameter and its target the shown value; Validate wants both
    /// to rise strictly.
    /// </summary>
    public List<Remapper.PointAssociation> cueParameterViewRemapForce = [];
    public List<Remapper.PointAssociation> cueParameterViewRemapAccuracy = [];
    public List<Remapper.PointAssociation> cueParameterViewRemapBounce = [];
    public List<Remapper.PointAssociation> cueParameterViewRemapSpin = [];
    public CueParameterCompareView cueParameterCompareView = null!;

    /// <summary>How the aiming lines look while the cue's own are locked.</summary>
    public PredictConfig lockedPredictConfig = null!;

    /// <summary>
    /// Null when no cue has the key. The comparison is exact, upper and lower case included.
    /// </summary>
    public CueConfig? GetCueConfig(string cueKey) => Array.Find(cues, cue => cue.name == cueKey);

    /// <summary>
    /// Takes the first view of the rarity, so a second one for it would stay unused.
    /// </summary>
    public CueRarityView? GetCueRarityView(CueRarity rarity) => Array.Find(cueRarityViews, view => view.rarity == rarity);

    /// <summary>Tells every fault in how parameters are shown, for the levels that the cues have.</summary>
    public void Validate(StringBuilder errors, IReadOnlyDictionary<string, CueLevelSpecification[]> cueSpecifications)
    {
        (string name, Func<CueLevelSpecification, float> get, List<Remapper.PointAssociation> points)[] parameters =
        [
            ("Force", cue => cue.force, cueParameterViewRemapForce),
            ("Accuracy", cue => cue.accuracy, cueParameterViewRemapAccuracy),
            ("Bounce", cue => cue.bounce, cueParameterViewRemapBounce),
            ("Spin", cue => cue.spin, cueParameterViewRemapSpin),
        ];
        foreach (var (name, get, points) in parameters)
        {
            var prefix = $"CueParameterViewRemapPoints: {name}";
            // Reads only each cue's first level, and below only its last, so levels must be sorted
            // ascending and not be empty. The appended float.MaxValue gives Min an element when
            // there are no cues, and then the check can't fail.
            var lowest = cueSpecifications.Values.Select(levels => get(levels[0])).Append(float.MaxValue).Min();
            var highest = cueSpecifications.Values.Select(levels => get(levels[^1])).Append(float.MinValue).Max();
            // Each table needs at least one point, since Min and Max throw on an empty list.
            var (first, last) = (points.Min(point => point.source), points.Max(point => point.source));
            // The table must span the levels: for levels from 3 to 10, points from 0 to 10 pass,
            // while points from 4 to 9 add two faults, one for each end.
            if (first > lowest)
                errors.AppendLine($"{prefix}: Minimal Source value must be <= {lowest}. Found {first}");
            if (last < highest)
                errors.AppendLine($"{prefix}: Source must be >= {highest}. Found {last}");
        }
        // A second pass, so that the range faults of all parameters stand before those of single
        // points.
        foreach (var (name, _, points) in parameters)
            ValidatePoints(errors, $"CueParameterViewRemapPoints: cueParameterViewRemap{name}", points);
        cueParameterCompareView.Validate(errors);
    }

    /// <summary>
    /// Checks each point alone and against the one before it, and goes on after a fault.
    /// </summary>
    private static void ValidatePoints(StringBuilder errors, string prefix, List<Remapper.PointAssociation> points)
    {
        for (var i = 0; i < points.Count; i++)
        {
            var point = points[i];
            if (point.target < 0)
                errors.AppendLine($"{prefix}: Target must be >= 0. Found {point.target}");
            // The first point has no predecessor to compare with. Equal values are faults too: the
            // sources 1, 2, 2 add one line, at the third point.
            if (i > 0 && point.source <= points[i - 1].source)
                errors.AppendLine($"{prefix}: Source Values must be sorted ascending. Found {point.source} after {points[i - 1].source}");
            if (i > 0 && point.target <= points[i - 1].target)
                errors.AppendLine($"{prefix}: Target Values must be sorted ascending. Found {point.target} after {points[i - 1].target}");
        }
    }
}

/// <summary>
/// GetCueConfig finds a cue by its name, so names must differ: of two equal ones, only the first is
/// returned.
/// </summary>
public class CueConfig
{
    /// <summary>The cue's key.</summary>
    public string name = null!;
    public CueViewConfig viewConfig = null!;
    public PredictConfig predictConfig = null!;

    /// <summary>From the cue's pull to a part of its force.</summary>
    public Curve forceControlScale = null!;
}

public class CueViewConfig
{
    public string localizationKey = null!;
    public Sprite imageBig = null!;
    public Sprite squareIcon = null!;

    /// <summary>For menus.</summary>
    public SceneObject cuePreviewPrefab = null!;

    /// <summary>For the table.</summary>
    public SceneObject cueCorePrefab = null!;
}
