/*
 * Checks the formulas that turn a cue's parameters into force and line lengths, and the validation
 * of the remapping tables. The tests work on the configuration that CuesAsset creates, made anew
 * for each test, so one may spoil it freely.
 */
using System.Text;
using Common.Core.Configuration.Assets;
using Common.DataTypes;
using Core.Configs.Cues;
using Orvex;

namespace Common.Core.Configs;

public class CuesConfigTests
{
    private readonly CuesConfig _cues;

    public CuesConfigTests()
    {
        _ = new Engine();
        _cues = CuesAsset.Create();
    }

    /// <summary>
    /// With a target of 5 these values follow 6 + 0.6 × cueForce up to a ceiling of 12: 7.5 gives
    /// 10.5, while 15 would give 15 and is cut.
    /// </summary>
    [Theory]
    [InlineData(0, 6)]
    [InlineData(2.5f, 7.5f)]
    [InlineData(5, 9)]
    [InlineData(7.5f, 10.5f)]
    [InlineData(15, 12)]
    public void ForceGrowsFromTheLeastOverTheTargetToTheGreatest(float cueForce, float maxForce) =>
        Assert.Equal(maxForce, _cues.GetCueMaxForce(cueForce, 5), 1e-5f);

    [Fact]
    public void LinesGrowWithTheParameterAndStartAtAPartOfTheirLength()
    {
        var range = _cues.GetAccuracyPredictLengthRange(5, 5, 0.0285f, 0.35f);
        Assert.Equal(14 * 0.0285f, range.max, 1e-5f);
        Assert.Equal(14 * 0.0285f * 0.35f, range.min, 1e-5f);
    }

    [Fact]
    public void FaultsInTheRemappingAreTold()
    {
        var specifications = new Dictionary<string, CueLevelSpecification[]>
        {
            ["HouseCue"] = [new() { force = 1, accuracy = 1, bounce = 1, spin = 1 }, new() { force = 10, accuracy = 9, bounce = 9, spin = 9 }],
        };
        Assert.Empty(Validate());
        // Two faults are made at once to show that validation collects them all. Equal
        // neighbouring sources already count as unsorted.
        specifications["HouseCue"][1].force = 11;
        _cues.cueParameterViewRemapSpin[1].source = 0;
        Assert.Equal(
            "CueParameterViewRemapPoints: Force: Source must be >= 11. Found 10\n"
            + "CueParameterViewRemapPoints: cueParameterViewRemapSpin: Source Values must be sorted ascending. Found 0 after 0\n",
            Validate());

        string Validate()
        {
            var errors = new StringBuilder();
            _cues.Validate(errors, specifications);
            return errors.ToString();
        }
    }
}
