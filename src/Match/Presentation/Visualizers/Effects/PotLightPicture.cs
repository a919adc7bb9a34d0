/*
 * Draws the ring through a PocketGlow that is made once from the colour held at creation, so a
 * later change of colour does not reach it. Draw reads radius, but only setting progress marks the
 * picture for redrawing.
 */
using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Effects;

/// <summary>A ring of light that leaves its place and fades.</summary>
internal sealed class PotLightPicture : SceneGraphic
{
    private PocketGlow _glow = null!;
    private float _progress;

    public float radius { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float progress
    {
        get => _progress;
        set
        {
            _progress = value;
            SetDirty();
        }
    }

    protected override void OnCreated() => _glow = new PocketGlow((SKColor)color);

    protected override void Draw(SKCanvas canvas) => _glow.DrawPotLight(canvas, radius, _progress);

    protected override void OnDestroyed() => _glow.Dispose();
}
