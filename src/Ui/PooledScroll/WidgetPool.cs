using System.Numerics;
using Orvex;

namespace QuarnMobile.Ui.PooledScroll;

/// <summary>Lends copies of a widget's template.</summary>
public sealed class WidgetPool<T>(Transform poolRoot, T prefab, IWidgetPoolFactory factory) where T : Component
{
    private readonly ObjectPool<T> _pool = factory.Create(poolRoot, prefab);

    /// <summary>Of the template.</summary>
    public RectTransform widgetRectTransform { get; } = prefab.rect;

    public int prefabId { get; } = prefab.sceneObject.id;

    public T Get() => _pool.Get();

    public void Release(T widget) => _pool.Release(widget);

    /// <summary>Destroys the widgets that are free.</summary>
    public void Clear() => _pool.Clear();
}

/// <summary>Knows what becomes of widgets that are not in use.</summary>
public interface IWidgetPoolFactory
{
    ObjectPool<T> Create<T>(Transform poolRoot, T prefab) where T : Component;
}

/// <summary>Free widgets are switched off.</summary>
public sealed class ActivationWidgetPoolFactory : IWidgetPoolFactory
{
    public ObjectPool<T> Create<T>(Transform poolRoot, T prefab) where T : Component => new(
        () => prefab.Instantiate(poolRoot),
        static widget => widget.sceneObject.SetActive(true),
        static widget => widget.sceneObject.SetActive(false),
        static widget => widget.sceneObject.Destroy());
}

/// <summary>Free widgets stay on, above the screen: for those that would take long to switch on again.</summary>
public sealed class OutOfBoundsWidgetPoolFactory : IWidgetPoolFactory
{
    private const float ReleasedPositionMarginInScreenHeights = .5f;

    public ObjectPool<T> Create<T>(Transform poolRoot, T prefab) where T : Component => new(
        () => prefab.Instantiate(poolRoot),
        onRelease: widget => widget.transform.position = GetReleasedPosition(poolRoot, prefab.rect),
        onDestroy: static widget => widget.sceneObject.Destroy());

    // asked each time, as the window may have grown
    private static Vector3 GetReleasedPosition(Transform poolRoot, RectTransform prefab)
    {
        var belowPivot = poolRoot.TransformVector(new Vector3(0, prefab.pivot.Y * prefab.size.Y, 0)).Y;
        return new Vector3(0, belowPivot + poolRoot.engine.screenSize.Y * (1 + ReleasedPositionMarginInScreenHeights), 0);
    }
}
