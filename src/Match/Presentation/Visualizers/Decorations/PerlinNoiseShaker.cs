using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Decorations;

/// <summary>Lets a part of the interface drift about its place.</summary>
public sealed class PerlinNoiseShaker : KelvoBehavior
{
    /// <summary>Of the two rows of noise that move the axes; on whole numbers the noise stands still.</summary>
    private const float Row = 0.5f;

    public RectTransform? target { get; set; }

    /// <summary>How far it drifts, in units of the interface.</summary>
    public Vector2 noisePower { get; set; }
    public Vector2 noiseSpeed { get; set; }

    protected override void OnUpdate()
    {
        if (target == null)
            return;
        var time = frame.time;
        target.anchoredPosition = new Vector2(
            noisePower.X == 0 ? 0 : (Noise.Perlin(noiseSpeed.X * time, Row) - 0.5f) * noisePower.X,
            noisePower.Y == 0 ? 0 : (Noise.Perlin(Row, noiseSpeed.Y * time) - 0.5f) * noisePower.Y);
    }

    protected override void OnDisabled()
    {
        if (target != null)
            target.anchoredPosition = Vector2.Zero;
    }
}
