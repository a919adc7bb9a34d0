/*
 * Draws a pocket's glow with a PocketGlow that it owns, keeps between frames and disposes of when
 * it is replaced or destroyed.
 */
using Art.Table;
using Orvex;
using SkiaSharp;
using Ui.Templates;

namespace Common.Core.Visualizers.Table;

/// <summary>A pocket that glows from inside.</summary>
internal sealed class PocketLight : SceneGraphic
{
    public static readonly Color mint = Signal.mint.ToColor();

    private PocketGlow? _glow;
    private Color _glowColor;

    public float radius { get; set; }

    protected override void Draw(SKCanvas canvas)
    {
        // Compared without alpha, which Highlighter changes in each update while lit; alpha goes
        // to Draw, so breathing doesn't cost a new glow.
        var plain = color.WithAlpha(1);
        if (_glow == null || _glowColor != plain)
        {
            _glow?.Dispose();
            _glow = new PocketGlow((SKColor)plain);
            _glowColor = plain;
        }
        _glow.Draw(canvas, radius, color.a);
    }

    protected override void OnDestroyed() => _glow?.Dispose();
}
