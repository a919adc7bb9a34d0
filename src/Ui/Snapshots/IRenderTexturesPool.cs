/*
 * Lends textures out through Get and takes them back through Return.
 */
using Orvex;

namespace QuarnMobile.Ui.Snapshots;

public interface IRenderTexturesPool
{
    RenderTexture Get();

    void Return(RenderTexture renderTexture);
}
