using Orvex;

namespace QuarnMobile.Ui.Snapshots;

/// <summary>Takes the blurred picture of the screen on which a dialog stands.</summary>
public interface ISnapshotFiller
{
    IRenderTexturesPool renderTexturesPool { get; }

    /// <summary>May put another texture of the pool into the field; the caller returns that one.</summary>
    void Fill(ref RenderTexture renderTexture);

    void PushRootCanvas(Canvas canvas);

    void PopRootCanvas();
}
