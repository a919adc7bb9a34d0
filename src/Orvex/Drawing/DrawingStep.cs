using SkiaSharp;

namespace Orvex;

internal enum DrawingStepKind { Picture, Group, Fade, Mask, End }

internal struct DrawingStep
{
    public DrawingStepKind kind;
    public SKMatrix matrix;

    /// On the screen; of a fade or mask, that of all steps up to its end.
    public SKRect bounds;

    /// None where nothing is drawn by the step itself.
    public Trace? trace;
    public SKPicture? picture;
    public int version;

    /// Stands for all that fades and masks around this step do to it.
    public int surroundings;

    public Mask? mask;
    public CanvasGroup? group;
    public int end;

    public readonly bool LooksLike(in DrawingStep other)
        => version == other.version && surroundings == other.surroundings && matrix == other.matrix;
}
