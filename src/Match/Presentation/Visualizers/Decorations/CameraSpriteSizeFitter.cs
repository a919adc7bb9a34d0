using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Decorations;

/// <summary>Keeps the sprite beside it as large as the camera's view.</summary>
public sealed class CameraSpriteSizeFitter : KelvoBehavior
{
    public Orvex.Camera? camera { get; set; }

    protected override void OnLateUpdate()
    {
        if ((camera ?? engine.mainCamera) is not { } view)
            return;
        transform.position = view.transform.position with { Y = transform.position.Y };
        transform.localScale = new Vector3(view.viewSize.X, 1, view.viewSize.Y);
    }
}
