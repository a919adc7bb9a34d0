using System.Numerics;
using Orvex;

namespace QuarnMobile.Ui.PooledScroll;

/// <summary>An entry as large as all others of its kind. The subclass knows its data.</summary>
public abstract class BaseStaticSizeWidgetProxy<T>(WidgetPool<T> pool, RectTransform? desiredElementRectTransform = null) : IWidgetProxy
    where T : Component
{
    private const float SmallestChange = .0001f;

    private readonly RectTransform _desiredElementRectTransform = desiredElementRectTransform ?? pool.widgetRectTransform;
    private T? _widget;
    private RectTransform? _widgetRectTransform;
    private WidgetPlaceholder? _placeholder;

    public T? widget => _widget;

    public virtual WidgetPlaceholder placeholder => _placeholder ?? throw new Exception("Widget placeholder is not set");

    public virtual bool hasWidget => _widget != null;

    public virtual void SetPlaceholder(WidgetPlaceholder widgetPlaceholder)
    {
        _placeholder = widgetPlaceholder;
        widgetPlaceholder.Prepare(_desiredElementRectTransform);
    }

    /// <summary>Lays the widget over its placeholder.</summary>
    public virtual void RefreshPosition()
    {
        var place = placeholder.rectTransform;
        if (_widgetRectTransform == null)
            throw new Exception("Widget proxy is not set");
        var scaled = _widgetRectTransform.InverseTransformVector(place.TransformVector(new Vector3(place.size, 0)));
        var size = new Vector2(scaled.X, scaled.Y);
        // rounding alone must not have the widget laid out and painted anew
        if (Vector2.DistanceSquared(size, _widgetRectTransform.size) > SmallestChange)
            _widgetRectTransform.SetSize(size);
        _widgetRectTransform.position = place.position;
        _widgetRectTransform.rotation = place.rotation;
    }

    public virtual void Show()
    {
        if (_widget != null)
            throw new Exception("Widget is already shown");
        var shown = pool.Get();
        FillInternal(shown);
        _widget = shown;
        _widgetRectTransform = shown.rect;
    }

    public virtual void Hide()
    {
        if (_widget == null)
            throw new Exception("No widget to hide");
        ClearInternal(_widget);
        pool.Release(_widget);
        _widget = null;
        _widgetRectTransform = null;
    }

    /// <summary>Puts the entry's data into a widget that may have shown another one.</summary>
    protected abstract void FillInternal(T widget);

    /// <summary>Takes leave of the widget before another entry gets it.</summary>
    protected abstract void ClearInternal(T widget);
}
