using QuarnMobile.MathHelpers;

namespace Common.Ui.Views;

/// <summary>How the advantage of one cue over another is shown.</summary>
public class CueParameterCompareView
{
    /// <summary>The advantage over a cue without the parameter.</summary>
    public float maxCompareAdvantage;

    /// <summary>From the relative to the displayed advantage.</summary>
    public List<Remapper.PointAssociation> advantageRemapPoints = [];
}
