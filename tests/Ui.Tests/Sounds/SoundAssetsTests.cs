/*
 * Checks the clips and configs that SoundAssets holds: loudness and centring of the samples,
 * agreement between the two configs, and the stretching of a curve. The first test gathers the
 * clips, starts loading them together and lets FindFault wait for each in turn. The second hands
 * both configs to TestSoundConfig, which appends what it finds to a StringBuilder.
 */
using System.Text;
using System.Threading;
using Common.Sounds;
using Orvex;
using QuarnMobile.SoundManager;

namespace Ui.Tests.Sounds;

public class SoundAssetsTests
{
    private readonly SoundAssets _assets = new();

    [Fact]
    public void EverySoundIsHeardAndNoneIsClipped()
    {
        var clips = _assets.managerConfig.soundUnits.Concat(_assets.managerConfig.musicUnits).Select(static unit => unit.clip).ToList();
        // all are worked out side by side
        clips.ForEach(static clip => clip.Load());
        // FindFault gives null for a good clip and OfType drops the nulls, so a failure lists each
        // faulty clip on its own line.
        Assert.Equal("", string.Join('\n', clips.Select(FindFault).OfType<string>()));
    }

    [Fact]
    public void TheManagerKnowsEverySoundAndTrack()
    {
        var errors = new StringBuilder();
        TestSoundConfig.Test(_assets.soundsConfig, _assets.managerConfig, errors);
        Assert.Equal("", errors.ToString());
        Assert.Distinct(_assets.names);
        var sounds = _assets.soundsConfig;
        Assert.Equal([sounds.lobbyMusicName, sounds.matchMusicName, sounds.matchResultWinMusicdName, sounds.matchResultLoseMusicdName],
            _assets.managerConfig.musicUnits.Select(static unit => unit.name));

        // Without the foul unit the same check must complain, which shows that the empty result
        // above means something.
        var others = new SMConfig { soundUnits = [.. _assets.managerConfig.soundUnits.Where(unit => unit != sounds.foulSound)] };
        TestSoundConfig.Test(sounds, others, errors);
        Assert.Contains("SoundConfig \"foul\" is not added in sound units", errors.ToString());
        Assert.Contains("SoundConfig \"hit_ball\" is not added in sound variations presets", errors.ToString());
    }

    [Theory]
    [InlineData(-1, 2)]
    [InlineData(1, 2)]
    [InlineData(2, 3)]
    [InlineData(9, 4)]
    public void ACurveIsStretchedOverItsTimesAndValues(float time, float value)
    {
        // Time 2 is halfway from 1 to 3, so the value is 2 + 0.5 × 2 = 3; times -1 and 9 are held
        // at the ends, 2 and 4.
        var curve = new SoundsConfig.CurveConfig { curve = Curve.Linear(0, 0, 1, 1), minTime = 1, maxTime = 3, minValue = 2, maxValue = 4 };
        Assert.Equal(value, curve.Evaluate(time), 0.001f);
    }

    private static string? FindFault(AudioClip clip)
    {
        SpinWait.SpinUntil(() => clip.loadState == AudioLoadState.Loaded);
        var samples = clip.samples!;
        clip.Unload();
        var peak = samples.Max(MathF.Abs);
        var shift = Math.Abs(samples.Average());
        // A NaN peak would slip through the comparisons, since each is false for NaN, so
        // finiteness is asked first.
        return !float.IsFinite(peak) || peak > 0.95f ? $"{clip.name} is clipped at {peak}"
            : peak < 0.25f ? $"{clip.name} has only {peak} at its loudest"
            : shift > 0.005f ? $"{clip.name} is off the middle by {shift}"
            : null;
    }
}
