using Orvex;

namespace QuarnMobile.Ui.Snapshots;

/// <summary>Takes the blurred picture of the screen on which a dialog stands.</summary>
public interface ISnapshotFiller
{
    IRenderTexturesPool renderTexturesPool { get; }

    /// <summary>May put another texture of the pool into the field; the caller returns that one.</summary>
    /// <param name="below">What lies above this canvas isn't in the picture.</param>
    void Fill(ref RenderTexture renderTexture, Canvas? below = null);

    void PushRootCanvas(Canvas canvas);

    void PopRootCanvas();
}

/// <summary>Copies the screen and leads the copy through its modifiers.</summary>
public sealed class SnapshotFiller : ISnapshotFiller
{
    private readonly RenderTextureModifier[] _renderTextureModifiers;
    private readonly IRenderTexturesPool _renderTexturesPool;
    private readonly Stack<Canvas> _rootCanvasesStack = new();

    public SnapshotFiller(IRenderTexturesPool renderTexturesPool, params RenderTextureModifier[] renderTextureModifiers)
    {
        _renderTexturesPool = renderTexturesPool;
        _renderTextureModifiers = renderTextureModifiers;
        foreach (var modifier in renderTextureModifiers)
            modifier.Construct(renderTexturesPool);
    }

    public IRenderTexturesPool renderTexturesPool => _renderTexturesPool;

    /// <summary>The copy shows all canvases as the player sees them, whichever is on top.</summary>
    public void PushRootCanvas(Canvas canvas) => _rootCanvasesStack.Push(canvas);

    public void PopRootCanvas() => _rootCanvasesStack.Pop();

    public void Fill(ref RenderTexture renderTexture, Canvas? below = null)
    {
        _rootCanvasesStack.Peek().engine.renderer.CopyScreen(renderTexture, below);
        foreach (var modifier in _renderTextureModifiers)
            renderTexture = modifier.ModifyTexture(renderTexture);
    }
}
