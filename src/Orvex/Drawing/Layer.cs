using System.Numerics;
using System.Runtime.InteropServices;
using System.Threading;
using SkiaSharp;

namespace Orvex;

/// <summary>
/// What one canvas or camera puts on the screen, as a flat list of steps. Comparing it with that of the frame before
/// tells where the screen changed.
/// </summary>
internal sealed class Layer(SKPictureRecorder recorder)
{
    private static readonly SKRect _everywhere = new(float.MinValue, float.MinValue, float.MaxValue, float.MaxValue);
    private static int _notes;

    private List<DrawingStep> _steps = [];
    private List<DrawingStep> _before = [];
    private readonly Stack<int> _open = new();
    private Matrix4x4 _fromWorld;
    private float _height;
    private SKRect _bounds;

    /// <summary>Something will settle in the next frame if it stays where it is.</summary>
    public bool isMoving { get; private set; }

    public SKRect bounds => _bounds;

    public void Collect(Canvas canvas, SKRect screen)
    {
        Begin(Matrix4x4.Identity, screen.Height);
        var clip = screen;
        var surroundings = 0;
        if (OpenSurroundings(canvas.sceneObject.parent, ref clip, ref surroundings))
            AddTree(canvas.sceneObject, clip, surroundings);
        Close(0);
    }

    /// <summary>Only what the group holds, seen from another place than the screen's.</summary>
    public void Collect(CanvasGroup group, in Matrix4x4 fromWorld)
    {
        Begin(fromWorld, 0);
        AddContent(group.sceneObject, _everywhere, 0);
        Close(0);
    }

    public void Collect(Camera camera, List<SceneGraphic> graphics, SKRect screen)
    {
        Begin(Matrix4x4.Identity, screen.Height);
        foreach (var graphic in graphics)
            if ((camera.cullingMask >> graphic.sceneObject.layer & 1) != 0)
                Add(graphic, camera.DrawingMatrix(graphic, _height), screen, 0);
    }

    public void AddDamage(Damage damage, SKRectI screen)
    {
        var note = Interlocked.Increment(ref _notes);
        var before = CollectionsMarshal.AsSpan(_before);
        for (var i = 0; i < before.Length; i++)
        {
            if (before[i].trace is not { } trace)
                continue;
            trace.place = i;
            trace.placeNote = note;
        }

        var last = -1;
        foreach (ref readonly var step in CollectionsMarshal.AsSpan(_steps))
        {
            if (step.trace is not { } trace)
                continue;
            trace.seenNote = note;
            if (trace.placeNote != note)
            {
                damage.Add(step.bounds, screen);
                continue;
            }
            // whatever fell behind another one in the drawing order may now be covered by it
            if (trace.place > last && step.LooksLike(before[trace.place]))
            {
                last = trace.place;
                continue;
            }
            damage.Add(before[trace.place].bounds, screen);
            damage.Add(step.bounds, screen);
        }

        foreach (ref readonly var step in before)
            if (step.trace is { } trace && trace.seenNote != note)
                damage.Add(step.bounds, screen);
    }

    public void Draw(SKCanvas canvas, SKRect area)
    {
        var start = canvas.TotalMatrix;
        var steps = CollectionsMarshal.AsSpan(_steps);
        for (var i = 0; i < steps.Length; i++)
        {
            ref readonly var step = ref steps[i];
            if (step.kind == DrawingStepKind.End)
            {
                if (step.mask != null)
                {
                    canvas.Concat(in step.matrix);
                    step.mask.Soften(canvas);
                    canvas.Restore();
                }
                canvas.Restore();
                continue;
            }
            if (!step.bounds.IntersectsWith(area))
            {
                i = Math.Max(i, step.end);
                continue;
            }
            switch (step.kind)
            {
                case DrawingStepKind.Picture:
                    canvas.DrawPicture(step.picture, in step.matrix);
                    break;
                case DrawingStepKind.Unrecorded:
                    canvas.Save();
                    canvas.Concat(in step.matrix);
                    step.visual!.DrawNow(canvas);
                    canvas.Restore();
                    break;
                case DrawingStepKind.Group:
                    canvas.Save();
                    canvas.Concat(in step.matrix);
                    step.group!.picture.Draw(canvas, step.group.paint);
                    canvas.Restore();
                    break;
                case DrawingStepKind.Fade:
                    canvas.SaveLayer(SKRect.Intersect(step.bounds, area), step.group!.paint);
                    break;
                case DrawingStepKind.Mask:
                    canvas.Save();
                    canvas.Concat(in step.matrix);
                    step.mask!.Clip(canvas);
                    canvas.SetMatrix(in start);
                    if (steps[step.end].mask != null)
                        canvas.SaveLayer(SKRect.Intersect(step.bounds, area), null);
                    break;
            }
        }
    }

    private void Begin(in Matrix4x4 fromWorld, float height)
    {
        (_steps, _before) = (_before, _steps);
        _steps.Clear();
        isMoving = false;
        _fromWorld = fromWorld;
        _height = height;
        _bounds = default;
    }

    /// <summary>Fades and masks above a canvas that stands on another one hold for it too.</summary>
    private bool OpenSurroundings(SceneObject? at, ref SKRect clip, ref int surroundings)
        => at == null
        || OpenSurroundings(at.parent, ref clip, ref surroundings)
        && OpenFade(at, ref surroundings)
        && OpenMask(at, ref clip, ref surroundings);

    private void AddTree(SceneObject at, SKRect clip, int surroundings)
    {
        if (at.group is { enabled: true, alpha: > 0 } group)
        {
            var matrix = InPixels(group.picture.trace, (group.rect.localToWorld * _fromWorld).ToDrawing(Vector2.Zero, _height), at.engine.density);
            if (!group.isPlain && group.picture.Update())
            {
                Add(group, matrix, clip, surroundings);
                return;
            }
        }
        var depth = _open.Count;
        if (OpenFade(at, ref surroundings))
            AddContent(at, clip, surroundings);
        Close(depth);
    }

    private void AddContent(SceneObject at, SKRect clip, int surroundings)
    {
        foreach (var component in at.components)
            if (component is Graphic { enabled: true } graphic)
                Add(graphic, Settle(graphic.trace, InPixels(graphic.trace, MatrixOf(at.rect), at.engine.density)), clip, surroundings);
        OpenMask(at, ref clip, ref surroundings);
        for (var i = 0; i < at.transform.childCount; i++)
        {
            var child = at.transform.GetChild(i).sceneObject;
            if (child.activeInHierarchy && child.canvas == null)
                AddTree(child, clip, surroundings);
        }
    }

    /// <summary>
    /// What is enlarged would be soft. Once it stands still, or only breathes, it is recorded with as many pixels as it takes.
    /// </summary>
    private SKMatrix InPixels(Trace trace, in SKMatrix matrix, float density)
    {
        const float Breath = .025f;
        const float BreathInAFrame = .0007f;
        // where it overshoots, it stands still for two
        const int FramesUntilStill = 4;
        // of the height alone: cards turn over by their width
        var size = MathF.Sqrt(matrix.SkewX * matrix.SkewX + matrix.ScaleY * matrix.ScaleY) / density;
        var zoom = MathF.Max(1, size);
        trace.stillFrames = MathF.Abs(size - trace.size) <= BreathInAFrame * size ? trace.stillFrames + 1 : 0;
        if (MathF.Abs(zoom / trace.zoom - 1) > Breath)
        {
            if (trace.stillFrames >= FramesUntilStill)
                trace.zoom = zoom;
            else
                isMoving = true;
        }
        trace.size = size;
        return matrix.InPixels(density * trace.zoom);
    }

    /// <summary>
    /// On whole pixels pictures are sharp, and cheapest to draw. Only what grows or shrinks would be seen to jump there,
    /// and so waits until it stands still.
    /// </summary>
    private SKMatrix Settle(Trace trace, SKMatrix matrix)
    {
        const float Slight = .0001f;
        // of a pixel; less is only worked out differently
        const float LeastWay = .002f;
        if (MathF.Abs(matrix.SkewX) + MathF.Abs(matrix.SkewY) > Slight)
            return matrix;
        var (width, height) = (Steady(matrix.ScaleX), Steady(matrix.ScaleY));
        var origin = new Vector2(matrix.TransX, matrix.TransY);
        var isScaled = MathF.Abs(width - 1) + MathF.Abs(height - 1) > Slight;
        var hasMoved = trace.origin is { } last && Vector2.Distance(last, origin) > LeastWay;
        trace.origin = origin;
        if (isScaled && hasMoved)
        {
            isMoving = true;
            return matrix;
        }
        var (x, y) = (OnPixel(origin.X), OnPixel(origin.Y));
        return isScaled ? SKMatrix.CreateScaleTranslation(width, height, x, y) : SKMatrix.CreateTranslation(x, y);
    }

    /// <summary>Rounds just off the middle between two pixels, where things would tremble.</summary>
    private static float OnPixel(float value) => MathF.Floor(value + .51f);

    /// <summary>In a group that moves, what stays the same is never worked out quite the same.</summary>
    /// <param name="parts">Of one, that still count.</param>
    private static float Steady(float value, float parts = 65536) => MathF.Round(value * parts) / parts;

    private void Add(Visual visual, in SKMatrix matrix, SKRect clip, int surroundings)
    {
        var step = new DrawingStep { trace = visual.trace, matrix = matrix, surroundings = surroundings };
        if (visual.unrecordedBounds is { } bounds)
        {
            visual.NoteChange();
            (step.kind, step.visual, step.bounds) = (DrawingStepKind.Unrecorded, visual, matrix.Map(bounds));
        }
        else
        {
            step.picture = visual.Record(recorder);
            step.bounds = matrix.Map(step.picture.CullRect);
        }
        Add(step, clip);
    }

    private void Add(CanvasGroup group, SKMatrix matrix, SKRect clip, int surroundings)
    {
        var picture = group.picture;
        matrix = Settle(picture.trace, matrix);
        isMoving |= picture.isMoving;
        Add(new DrawingStep
        {
            kind = DrawingStepKind.Group,
            group = group,
            trace = picture.trace,
            matrix = matrix,
            bounds = matrix.Map(picture.bounds),
            surroundings = HashCode.Combine(surroundings, group.look),
        }, clip);
    }

    private void Add(DrawingStep step, SKRect clip)
    {
        step.bounds = SKRect.Intersect(step.bounds, clip);
        // what draws nothing has a place all the same
        if (step.bounds.Width <= 0 || step.bounds.Height <= 0)
            return;
        step.version = step.trace!.version;
        _steps.Add(step);
        Grow(step.bounds);
    }

    /// <summary>False where nothing of the object is visible.</summary>
    private bool OpenFade(SceneObject at, ref int surroundings)
    {
        if (at.group is not { enabled: true, isPlain: false } group)
            return true;
        if (group.alpha <= 0)
            return false;
        surroundings = HashCode.Combine(surroundings, group.look);
        Open(new DrawingStep { kind = DrawingStepKind.Fade, group = group });
        return true;
    }

    private bool OpenMask(SceneObject at, ref SKRect clip, ref int surroundings)
    {
        if (at.GetComponent<Mask>() is not { enabled: true } mask)
            return true;
        var matrix = MatrixOf(at.rect);
        matrix = matrix with
        {
            ScaleX = Steady(matrix.ScaleX), TransX = Steady(matrix.TransX, 64),
            ScaleY = Steady(matrix.ScaleY), TransY = Steady(matrix.TransY, 64),
        };
        // it cuts at whole pixels: the same ones at which the pictures end around it
        if (mask.cornerRadius == 0 && matrix is { SkewX: 0, SkewY: 0 })
            matrix = matrix with { TransX = OnPixel(matrix.TransX), TransY = OnPixel(matrix.TransY) };
        var size = at.rect.size;
        if (!mask.isHole)
            clip = SKRect.Intersect(clip, matrix.Map(new SKRect(0, 0, size.X, size.Y)));
        surroundings = HashCode.Combine(surroundings, matrix, size, mask.cornerRadius, mask.isHole, mask.soft);
        Open(new DrawingStep { kind = DrawingStepKind.Mask, mask = mask, matrix = matrix });
        return true;
    }

    private void Open(in DrawingStep step)
    {
        _open.Push(_steps.Count);
        _steps.Add(step);
    }

    private void Close(int depth)
    {
        while (_open.Count > depth)
        {
            ref var start = ref CollectionsMarshal.AsSpan(_steps)[_open.Pop()];
            start.end = _steps.Count;
            var bounds = start.bounds;
            // a mask with soft edges works on all that it holds at once
            var softMask = start.mask is { } mask && mask.soft != default ? mask : null;
            _steps.Add(new DrawingStep { kind = DrawingStepKind.End, mask = softMask, matrix = start.matrix });
            Grow(bounds);
        }
    }

    private void Grow(SKRect bounds)
    {
        if (bounds.IsEmpty)
            return;
        ref var around = ref _bounds;
        if (_open.Count > 0)
            around = ref CollectionsMarshal.AsSpan(_steps)[_open.Peek()].bounds;
        around = around.IsEmpty ? bounds : SKRect.Union(around, bounds);
    }

    private SKMatrix MatrixOf(RectTransform rect)
        => (rect.localToWorld * _fromWorld).ToDrawing(new Vector2(rect.rect.x, rect.rect.yMax), _height);
}
