using System.Numerics;

namespace Orvex;

/// <summary>Carries interface objects. A canvas without a canvas above it fills the screen; world units are screen pixels.</summary>
public sealed class Canvas : Component
{
    /// <summary>The size that layouts are made for; a screen of another shape gets more room on one axis.</summary>
    public static readonly Vector2 ReferenceSize = new(1920, 1080);

    private int _sortOrder;

    /// <summary>Raised each frame, right before the canvas is drawn.</summary>
    public event Action? onWillRender;

    public int sortOrder
    {
        get => _sortOrder;
        set
        {
            _sortOrder = value;
            if (engine.canvasList.Remove(this))
                Enlist();
        }
    }

    /// <summary>The camera below which this canvas is drawn; none for a canvas over everything.</summary>
    public Camera? camera { get; set; }

    /// <summary>It fills the screen and lets nothing shine through, so that whatever lies below need not be drawn.</summary>
    public bool coversScreen { get; set; }

    public float scaleFactor { get; private set; } = 1;
    public bool isRoot => sceneObject.parent?.GetComponentInParent<Canvas>() == null;

    /// <summary>Set whenever anything on the canvas changed; whoever draws the canvas clears it.</summary>
    public bool isDirty { get; internal set; } = true;

    public void SetDirty() => isDirty = true;

    internal Layer layer => field ??= engine.renderer.CreateLayer();

    internal bool LiesAbove(Canvas other) =>
        _sortOrder > other._sortOrder || _sortOrder == other._sortOrder && Transform.CompareOrder(transform, other.transform) > 0;

    internal void RaiseWillRender() => onWillRender?.Invoke();

    internal override void Attached() => sceneObject.canvas = this;

    internal override void TurnedOn()
    {
        Enlist();
        FitScreen();
    }

    internal override void TurnedOff() => engine.canvasList.Remove(this);

    internal void FitScreen()
    {
        if (!isRoot)
            return;
        var screen = engine.screenSize;
        scaleFactor = engine.density;
        rect.localScale = new Vector3(scaleFactor, scaleFactor, 1);
        rect.sizeDelta = screen / scaleFactor;
        rect.localPosition = new Vector3(screen * rect.pivot, 0);
    }

    private void Enlist()
    {
        var list = engine.canvasList;
        var index = list.FindIndex(other => other.LiesAbove(this));
        list.Insert(index < 0 ? list.Count : index, this);
    }
}
