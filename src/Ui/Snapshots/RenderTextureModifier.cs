using Orvex;

namespace QuarnMobile.Ui.Snapshots;

/// <summary>One step on the way from the screen to the background of a dialog.</summary>
public abstract class RenderTextureModifier
{
    private IRenderTexturesPool _renderTexturesPool = null!;

    protected IRenderTexturesPool renderTexturesPool => _renderTexturesPool;

    public virtual void Construct(IRenderTexturesPool renderTexturesPool) => _renderTexturesPool = renderTexturesPool;

    /// <summary>Uses up the texture: it is the result itself or goes back to the pool.</summary>
    public abstract RenderTexture ModifyTexture(RenderTexture renderTexture);
}
