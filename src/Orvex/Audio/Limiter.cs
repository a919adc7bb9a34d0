namespace Orvex;

/// <summary>Turns the mix down at once where it would be too loud, and slowly up again.</summary>
internal sealed class Limiter
{
    /// <summary>Sounds are mixed this much softer, so that their sum isn't cut off before it comes here.</summary>
    public const float Headroom = 8;

    // -1.2 dB
    private const float Ceiling = .87f;
    private const float RecoverySeconds = .15f;

    private float _gain = Headroom;

    public void Apply(Span<float> samples, int channels, int sampleRate)
    {
        var recovery = 1 / (RecoverySeconds * sampleRate);
        for (var start = 0; start + channels <= samples.Length; start += channels)
        {
            var frame = samples.Slice(start, channels);
            _gain += (Headroom - _gain) * recovery;
            foreach (var sample in frame)
                _gain = MathF.Min(_gain, Ceiling / MathF.Abs(sample));
            foreach (ref var sample in frame)
                sample *= _gain;
        }
    }
}
