using SkiaSharp;

namespace Orvex;

/// <summary>Something that lies on the table and is drawn by a camera.</summary>
public abstract class SceneGraphic : Visual
{
    private int _sortOrder;

    /// <summary>The higher one is drawn over the lower one; of equals, the one that came later.</summary>
    public int sortOrder
    {
        get => _sortOrder;
        set
        {
            _sortOrder = value;
            if (engine.sceneGraphics.Remove(this))
                Enlist();
        }
    }

    /// <summary>Whether its picture turns with the object. A ball's does not: it shows its turn by itself.</summary>
    public virtual bool turns => true;

    /// <summary>In scene units on the plane of x and z, relative to the object; z points up.</summary>
    protected abstract void Draw(SKCanvas canvas);

    internal override void TurnedOn() => Enlist();

    internal override void TurnedOff()
    {
        base.TurnedOff();
        engine.sceneGraphics.Remove(this);
    }

    private protected sealed override void DrawSelf(SKCanvas canvas) => Draw(canvas);

    private void Enlist()
    {
        var list = engine.sceneGraphics;
        var index = list.FindIndex(other => other.sortOrder > _sortOrder);
        list.Insert(index < 0 ? list.Count : index, this);
    }
}
