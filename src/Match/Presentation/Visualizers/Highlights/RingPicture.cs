/*
 * Keeps the ring's size and movement and passes them to BallMarks when drawn. Setting a value asks
 * for a redraw only when it differs, so both can be set every frame at little cost.
 */
using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.BallHighlights;

/// <summary>A glowing ring around a ball.</summary>
internal sealed class RingPicture : SceneGraphic
{
    private readonly BallMarks _marks = new();
    private float _radius;
    private float _pulse;

    public float radius
    {
        get => _radius;
        set => Set(ref _radius, value);
    }

    /// <summary>From 0 to 1: how far the ring has moved out.</summary>
    public float pulse
    {
        get => _pulse;
        set => Set(ref _pulse, value);
    }

    /// <summary>
    /// The colour goes in opaque and its alpha separately, as the strength of the whole ring.
    /// </summary>
    protected override void Draw(SKCanvas canvas)
        => _marks.DrawRing(canvas, _radius, (SKColor)color.WithAlpha(1), _pulse, color.a);

    protected override void OnDestroyed() => _marks.Dispose();

    private void Set(ref float field, float value)
    {
        if (field == value)
            return;
        field = value;
        SetDirty();
    }
}
