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
