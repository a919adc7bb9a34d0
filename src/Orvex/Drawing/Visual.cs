using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>Something that is seen. Its drawing steps are recorded when it changes, and only then.</summary>
public abstract class Visual : Component
{
    private static readonly SKRect _everywhere = new(-8000, -8000, 8000, 8000);

    private SKPicture? _picture;
    private Vector2 _recordedSize;
    private float _recordedDensity;
    private bool _isDirty = true;

    public Color color { get; set => Set(ref field, value); } = Color.White;

    internal Trace trace { get; } = new();

    /// <summary>What changes in nearly every frame says here how far it reaches, and is then drawn straight, without a recording.</summary>
    protected internal virtual SKRect? unrecordedBounds => null;

    private protected virtual Vector2 drawnSize => default;

    /// <summary>Of the recording: how many of its units make one of those that it is drawn in.</summary>
    private protected virtual float recordedScale => 1;

    /// <summary>To be called when this has to be drawn anew.</summary>
    public void SetDirty()
    {
        _isDirty = true;
        sceneObject?.SetDrawingDirty();
    }

    /// <summary>For properties that are seen.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        SetDirty();
    }

    /// <summary>In place of a recording.</summary>
    internal void NoteChange()
    {
        if (_isDirty)
            trace.version++;
        _isDirty = false;
    }

    internal void DrawNow(SKCanvas canvas) => engine.Guard(static call => call.visual.DrawWith(0, call.canvas), (visual: this, canvas));

    /// <summary>The cull rect of the result holds all that is drawn, shadows included, and no more.</summary>
    internal SKPicture Record(SKPictureRecorder recorder)
    {
        var renderer = engine.renderer;
        renderer.zoom = trace.zoom;
        if (_isDirty || _picture == null || _recordedSize != drawnSize || _recordedDensity != renderer.density)
        {
            _isDirty = false;
            _recordedSize = drawnSize;
            _recordedDensity = renderer.density;
            trace.version++;
            _picture?.Dispose();
            var canvas = recorder.BeginRecording(_everywhere, true);
            canvas.Scale(recordedScale);
            DrawNow(canvas);
            _picture = recorder.EndRecording();
        }
        renderer.zoom = 1;
        return _picture;
    }

    internal override void TurnedOff()
    {
        _picture?.Dispose();
        _picture = null;
    }

    private protected abstract void DrawSelf(SKCanvas canvas);

    /// <summary>Each effect on the object draws around those behind it, and they around what is seen.</summary>
    private void DrawWith(int firstEffect, SKCanvas canvas)
    {
        for (var i = firstEffect; i < sceneObject.components.Count; i++)
        {
            if (sceneObject.components[i] is not GraphicEffect { enabled: true } effect)
                continue;
            effect.Begin(canvas, drawnSize);
            DrawWith(i + 1, canvas);
            effect.End(canvas, drawnSize);
            return;
        }
        DrawSelf(canvas);
    }
}
