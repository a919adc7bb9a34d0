using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Cue;

/// <summary>The cue or its shadow. Its object is the tip; the butt lies along the x axis.</summary>
internal sealed class CueStick : SceneGraphic
{
    private Vector3 _drawnPosition;
    private Quaternion _drawnRotation;

    public CueVisualization owner { get; set; } = null!;
    public bool isShadow { get; set; }

    /// <summary>Where it lies changes its picture, too: beyond the table it sinks into the dark.</summary>
    public void Refresh()
    {
        if (transform.position == _drawnPosition && transform.rotation == _drawnRotation)
            return;
        (_drawnPosition, _drawnRotation) = (transform.position, transform.rotation);
        SetDirty();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var tip = new Vector2(transform.position.X, transform.position.Z);
        var butt = transform.right;
        var shot = -new Vector2(butt.X, butt.Z);
        canvas.Scale(-1, -1);
        if (isShadow)
            owner.painter.DrawShadow(canvas, tip, shot, color.a);
        else
            owner.painter.Draw(canvas, tip, shot, color.a);
    }
}
