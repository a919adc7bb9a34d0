/*
 * Draws a PullGauge at the current pull; a gauge is made for one cue look, so another cue needs a
 * new gauge.
 */
using System.Numerics;
using Art.Table;
using Art.Table.Hud;
using Orvex;
using SkiaSharp;

namespace Common.Core.Hud;

/// <summary>The opponent's cue, pulled back as far as the opponent has pulled it.</summary>
public sealed class PullGaugePicture : Graphic
{
    private PullGauge _gauge = new(CueLook.club);
    private float _pull;

    public float pull
    {
        get => _pull;
        set => Set(ref _pull, value);
    }

    public void SetCue(CueLook look)
    {
        // This class owns the gauge: the replaced one is disposed here, the last one in
        // OnDestroyed.
        _gauge.Dispose();
        _gauge = new PullGauge(look);
        SetDirty();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size) => _gauge.Draw(canvas, _pull);

    protected override void OnDestroyed() => _gauge.Dispose();
}
