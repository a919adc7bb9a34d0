using SkiaSharp;

namespace Orvex;

internal enum DrawingStepKind { Picture, Unrecorded, Group, Fade, Mask, End }

internal struct DrawingStep
{
    public DrawingStepKind kind;
    public SKMatrix matrix;

    /// <summary>On the screen; of a fade or mask, that of all steps up to its end.</summary>
    public SKRect bounds;

    /// <summary>None where nothing is drawn by the step itself.</summary>
    public Trace? trace;
    public SKPicture? picture;
    public Visual? visual;
    public int version;

    /// <summary>Stands for all that fades and masks around this step do to it.</summary>
    public int surroundings;

    public Mask? mask;
    public CanvasGroup? group;
    public int end;

    public readonly bool LooksLike(in DrawingStep other)
        => version == other.version && surroundings == other.surroundings && matrix == other.matrix;
}
