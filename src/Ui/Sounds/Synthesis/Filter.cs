/*
 * Filters a sound sample by sample: Low, Band and High each send one sample through Next, which
 * moves on the state they share in _low and _band. Feed samples in order, ask for one output per
 * sample, and give each signal a Filter of its own.
 */
namespace Common.Sounds.Synthesis;

/// <summary>Lets through what lies below, above or around a frequency, which may move while it works.</summary>
internal sealed class Filter
{
    private readonly float _damping;
    private float _g;
    private float _a1;
    private float _low;
    private float _band;

    public Filter(float frequency, float sharpness)
    {
        _damping = 1 / sharpness;
        // Must follow _damping, which the setter uses for _a1.
        this.frequency = frequency;
    }

    public float frequency
    {
        set
        {
            // The tangent runs to infinity at half the rate, hence the cap at 0.45. The state is
            // left alone, so the frequency can move mid-sound.
            _g = MathF.Tan(MathF.PI * Math.Min(value / Wave.Rate, 0.45f));
            _a1 = 1 / (1 + _g * (_g + _damping));
        }
    }

    public float Low(float sample) => Next(sample).low;

    public float Band(float sample) => Next(sample).band * _damping;

    public float High(float sample)
    {
        var (low, band) = Next(sample);
        return sample - _damping * band - low;
    }

    private (float low, float band) Next(float sample)
    {
        var band = _a1 * (_band + _g * (sample - _low));
        var low = _low + _g * band;
        // The output lies midway between old and new state: from 0.2, an output of 0.5 leaves 0.8.
        _band = 2 * band - _band;
        _low = 2 * low - _low;
        return (low, band);
    }
}
