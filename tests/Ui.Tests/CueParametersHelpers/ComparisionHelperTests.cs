/*
 * Tests how two cue parameters are compared for display, and how the settings of that comparison
 * are checked for faults. CreateView builds the settings from a greatest advantage and a list of
 * points, which map an advantage to the value shown. Compare is tested with one sound curve, and
 * the local Validate turns the collected error text into lines.
 */
using System.Text;
using Common.Ui.CueParametersHelpers;
using Common.Ui.Views.Equipment;
using QuarnMobile.MathHelpers;

namespace Ui.Tests.CueParametersHelpers;

public class ComparisionHelperTests
{
    /// <summary>
    /// For 10 and 12.5 the gain is 2.5 / 10 = .25, halfway between the points (0, .1) and (.5, .7),
    /// which shows .4. A gain over 0 has no ratio and shows 1, the curve's value at the greatest
    /// advantage of 2. Equal values, two zeros included, show the curve's start of .1.
    /// </summary>
    [Theory]
    [InlineData(10, 12.5, AdvantageMode.Second, .4)]
    [InlineData(30, 10, AdvantageMode.First, .7)]
    [InlineData(0, 5, AdvantageMode.Second, 1)]
    [InlineData(7, 7, AdvantageMode.Equal, .1)]
    [InlineData(0, 0, AdvantageMode.Equal, .1)]
    public void TheGainOverTheLowerValueIsTheAdvantage(float first, float second, AdvantageMode mode, float shown)
    {
        var result = ComparisionHelper.Compare(first, second, CreateView(2, (0, .1f), (.5f, .7f), (1, .7f), (2, 1)));

        Assert.Equal(mode, result.advantageMode);
        Assert.Equal(shown, result.advantageScaledValue, 5);
    }

    [Fact]
    public void SoundSettingsHaveNoFaults() => Assert.Empty(Validate(CreateView(1, (0, 0), (.5f, .8f), (1, 1))));

    /// <summary>
    /// The order counts too: first the greatest advantage, then the limits point by point, then the
    /// sorting. The last point's source equals the one before and is still reported, so sources
    /// must truly rise.
    /// </summary>
    [Fact]
    public void EveryFaultOfTheSettingsIsTold() => Assert.Equal(
        [
            "CueParameterCompareView: maxCompareAdvantage must be greater than 0",
            "CueParameterCompareView: Advantage Remap source must be >= 0. Found -1",
            "CueParameterCompareView: Advantage Remap target must be >= 0. Found -2",
            "CueParameterCompareView: Advantage Remap source must be <= maxCompareAdvantage. Found 3 when maxCompareAdvantage = 0",
            "CueParameterCompareView: Advantage Remap target must be <= 1. Found 2",
            "CueParameterCompareView: Advantage Remap source must be <= maxCompareAdvantage. Found 3 when maxCompareAdvantage = 0",
            "CueParameterCompareView: Source Values must be sorted ascending. Found 3 after 3",
            "CueParameterCompareView: Target Values must be sorted ascending. Found 1 after 2",
        ],
        Validate(CreateView(0, (-1, -2), (3, 2), (3, 1))));

    private static string[] Validate(CueParameterCompareView view)
    {
        var errors = new StringBuilder();
        view.Validate(errors);
        // Each fault stands on its own line; dropping empty entries makes sound settings give an
        // empty array.
        return errors.ToString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
    }

    private static CueParameterCompareView CreateView(float maxAdvantage, params (float source, float target)[] points) => new()
    {
        maxCompareAdvantage = maxAdvantage,
        advantageRemapPoints = [.. points.Select(point => new Remapper.PointAssociation { source = point.source, target = point.target })],
    };
}
