using System.Numerics;

namespace Orvex;

/// <summary>Looks straight down on the plane of x and z.</summary>
public sealed class Camera : Component
{
    private int _depth;

    /// <summary>Cameras are drawn in the order of their depth.</summary>
    public int depth
    {
        get => _depth;
        set
        {
            _depth = value;
            if (engine.cameraList.Remove(this))
                Enlist();
        }
    }

    /// <summary>Half the height of the view, in scene units.</summary>
    public float orthographicSize { get; set; } = 5;

    /// <summary>Layers that this camera draws, one bit each.</summary>
    public int cullingMask { get; set; } = ~0;

    /// <summary>Where on the screen the view lies, as parts of its size.</summary>
    public Rect viewport { get; set; } = new(0, 0, 1, 1);

    public Vector2 pixelSize => engine.screenSize * viewport.size;
    public float aspect => pixelSize.X / pixelSize.Y;
    public Vector2 viewSize => new Vector2(aspect, 1) * (2 * orthographicSize);

    /// <summary>Screen points have their origin at the bottom left; z is the distance from the camera.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        var place = world - transform.position;
        var view = new Vector2(place.X, place.Z) / viewSize + new Vector2(.5f);
        return new Vector3(viewport.position * engine.screenSize + view * pixelSize, -place.Y);
    }

    public Vector3 ScreenToWorld(Vector3 screen)
    {
        var view = (new Vector2(screen.X, screen.Y) - viewport.position * engine.screenSize) / pixelSize;
        var place = (view - new Vector2(.5f)) * viewSize;
        return transform.position + new Vector3(place.X, -screen.Z, place.Y);
    }

    internal Layer layer => field ??= engine.renderer.CreateLayer();

    internal override void TurnedOn() => Enlist();

    internal override void TurnedOff() => engine.cameraList.Remove(this);

    private void Enlist()
    {
        var list = engine.cameraList;
        var index = list.FindIndex(other => other.depth > _depth);
        list.Insert(index < 0 ? list.Count : index, this);
    }
}
