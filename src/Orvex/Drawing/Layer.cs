using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvex;

/// What one canvas or camera puts on the screen, as a flat list of steps. Comparing it with that of the frame before
/// tells where the screen changed.
internal sealed class Layer(SKPictureRecorder recorder)
{
    private static int _notes;

    private List<DrawingStep> _steps = [];
    private List<DrawingStep> _before = [];
    private readonly Stack<int> _open = new();
    private float _screenHeight;

    /// Something will settle in the next frame if it stays where it is.
    public bool isMoving { get; private set; }

    public void Collect(Canvas canvas, SKRect screen)
    {
        Begin(screen);
        var clip = screen;
        var surroundings = 0;
        if (OpenSurroundings(canvas.sceneObject.parent, ref clip, ref surroundings))
            AddTree(canvas.sceneObject, clip, surroundings);
        Close(0);
    }

    public void Collect(Camera camera, List<SceneGraphic> graphics, SKRect screen)
    {
        Begin(screen);
        foreach (var graphic in graphics)
            if ((camera.cullingMask >> graphic.sceneObject.layer & 1) != 0)
                Add(graphic, camera.DrawingMatrix(graphic, _screenHeight), screen, 0);
    }

    public void AddDamage(Damage damage, SKRectI screen)
    {
        var note = ++_notes;
        var before = CollectionsMarshal.AsSpan(_before);
        for (var i = 0; i < before.Length; i++)
        {
            if (before[i].visual is not { } visual)
                continue;
            visual.place = i;
            visual.placeNote = note;
        }

        var last = -1;
        foreach (ref readonly var step in CollectionsMarshal.AsSpan(_steps))
        {
            if (step.visual is not { } visual)
                continue;
            visual.seenNote = note;
            if (visual.placeNote != note)
            {
                damage.Add(step.bounds, screen);
                continue;
            }
            // whatever fell behind another one in the drawing order may now be covered by it
            if (visual.place > last && step.LooksLike(before[visual.place]))
            {
                last = visual.place;
                continue;
            }
            damage.Add(before[visual.place].bounds, screen);
            damage.Add(step.bounds, screen);
        }

        foreach (ref readonly var step in before)
            if (step.visual is { } visual && visual.seenNote != note)
                damage.Add(step.bounds, screen);
    }

    public void Draw(SKCanvas canvas, SKRect area, SKPaint fade)
    {
        var start = canvas.TotalMatrix;
        var steps = CollectionsMarshal.AsSpan(_steps);
        for (var i = 0; i < steps.Length; i++)
        {
            ref readonly var step = ref steps[i];
            if (step.kind == DrawingStepKind.End)
            {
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
                case DrawingStepKind.Draw:
                    canvas.DrawPicture(step.picture, in step.matrix);
                    break;
                case DrawingStepKind.Fade:
                    step.group!.SetUp(fade);
                    canvas.SaveLayer(SKRect.Intersect(step.bounds, area), fade);
                    break;
                case DrawingStepKind.Mask:
                    canvas.Save();
                    canvas.Concat(in step.matrix);
                    step.mask!.Clip(canvas);
                    canvas.SetMatrix(in start);
                    break;
            }
        }
    }

    private void Begin(SKRect screen)
    {
        (_steps, _before) = (_before, _steps);
        _steps.Clear();
        isMoving = false;
        _screenHeight = screen.Height;
    }

    /// Fades and masks above a canvas that stands on another one hold for it too.
    private bool OpenSurroundings(SceneObject? at, ref SKRect clip, ref int surroundings)
        => at == null
        || OpenSurroundings(at.parent, ref clip, ref surroundings)
        && OpenFade(at, ref surroundings)
        && OpenMask(at, ref clip, ref surroundings);

    private void AddTree(SceneObject at, SKRect clip, int surroundings)
    {
        var depth = _open.Count;
        if (!OpenFade(at, ref surroundings))
            return;
        foreach (var component in at.components)
            if (component is Graphic { enabled: true } graphic)
                Add(graphic, Settle(graphic, at.rect.DrawingMatrix(_screenHeight)), clip, surroundings);
        OpenMask(at, ref clip, ref surroundings);
        for (var i = 0; i < at.transform.childCount; i++)
        {
            var child = at.transform.GetChild(i).sceneObject;
            if (child.activeInHierarchy && child.canvas == null)
                AddTree(child, clip, surroundings);
        }
        Close(depth);
    }

    /// On whole pixels pictures are sharp, and cheapest to draw. Only what grows or shrinks would be seen to jump there,
    /// and so waits until it stands still.
    private SKMatrix Settle(Graphic graphic, SKMatrix matrix)
    {
        if (matrix.SkewX != 0 || matrix.SkewY != 0)
            return matrix;
        var place = new Vector2(matrix.TransX, matrix.TransY);
        var isScaled = MathF.Abs(matrix.ScaleX - graphic.engine.density) > .0001f;
        var hasMoved = graphic.lastPlace is { } last && last != place;
        graphic.lastPlace = place;
        if (isScaled && hasMoved)
        {
            isMoving = true;
            return matrix;
        }
        matrix.TransX = MathF.Round(place.X);
        matrix.TransY = MathF.Round(place.Y);
        return matrix;
    }

    private void Add(Visual visual, in SKMatrix matrix, SKRect clip, int surroundings)
    {
        var picture = visual.Record(recorder);
        var bounds = SKRect.Intersect(matrix.Map(picture.CullRect), clip);
        if (bounds.IsEmpty)
            return;
        _steps.Add(new DrawingStep
        {
            visual = visual,
            picture = picture,
            version = visual.version,
            matrix = matrix,
            bounds = bounds,
            surroundings = surroundings,
        });
        GrowOpen(bounds);
    }

    /// False where nothing of the object is visible.
    private bool OpenFade(SceneObject at, ref int surroundings)
    {
        if (at.GetComponent<CanvasGroup>() is not { enabled: true, isPlain: false } group)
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
        var matrix = at.rect.DrawingMatrix(_screenHeight);
        var size = at.rect.size;
        if (!mask.isHole)
            clip = SKRect.Intersect(clip, matrix.Map(new SKRect(0, 0, size.X, size.Y)));
        surroundings = HashCode.Combine(surroundings, matrix, size, mask.cornerRadius, mask.isHole);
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
            _steps.Add(new DrawingStep { kind = DrawingStepKind.End });
            GrowOpen(bounds);
        }
    }

    private void GrowOpen(SKRect bounds)
    {
        if (_open.Count == 0 || bounds.IsEmpty)
            return;
        ref var open = ref CollectionsMarshal.AsSpan(_steps)[_open.Peek()].bounds;
        open = open.IsEmpty ? bounds : SKRect.Union(open, bounds);
    }
}
