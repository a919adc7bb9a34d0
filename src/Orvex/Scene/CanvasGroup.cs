namespace Orvex;

/// Fades and blocks everything below its object.
public sealed class CanvasGroup : Component
{
    private float _alpha = 1;

    public float alpha
    {
        get => _alpha;
        set
        {
            if (_alpha == value)
                return;
            _alpha = value;
            sceneObject.SetDrawingDirty();
        }
    }

    /// Off, what is below it can be dragged but neither pressed nor clicked.
    public bool interactable { get; set; } = true;

    /// Off, pointers pass through everything below it.
    public bool blocksRaycasts { get; set; } = true;
}
