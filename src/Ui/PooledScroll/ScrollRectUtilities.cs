using System.Collections;
using System.Numerics;
using Orvex;
using QuarnMobile.Ui.GuiElemetns;
using QuarnMobile.Ui.RectTransformUtilities;

namespace Quarn;

/// <summary>
/// Leads scroll views to their items. A content position counts from the lower left corner of the content;
/// values are normalized positions on the axis that the view scrolls.
/// </summary>
public static class ScrollRectUtilities
{
    /// <summary>In pixels, at the base density. The engine's own won't do: a restart finds it adjusted.</summary>
    private const int DragThreshold = 10;

    /// <summary>The normalized position that brings a place of the content to the middle of the viewport.</summary>
    public static Vector2 TransformLocalPositionToScrollValue(this ScrollView scrollRect, Vector2 position)
    {
        var value = ToScrollValue(scrollRect, position);
        return new Vector2(Clamp(scrollRect, value.X), Clamp(scrollRect, value.Y));
    }

    public static float GetChildCenteredOnViewportNormalizedValue(this ScrollView scrollRect, RectTransform child)
        => AlongAxis(scrollRect, scrollRect.TransformLocalPositionToScrollValue(PlaceInContent(scrollRect, child, child.rect.center)));

    /// <summary>The same for the lower left corner of the child.</summary>
    public static float GetChildStartedFromViewportNormalizedValue(this ScrollView scrollRect, RectTransform child)
        => AlongAxis(scrollRect, scrollRect.TransformLocalPositionToScrollValue(PlaceInContent(scrollRect, child, child.rect.min)));

    /// <summary>Shows the child not in the middle of the viewport but at a share of its length.</summary>
    public static float GetShiftedInViewportChildNormalizedValue(this ScrollView scrollRect, RectTransform child, float normalizedShiftInViewPort)
    {
        var share = AlongAxis(scrollRect, scrollRect.viewport.size / scrollRect.content!.size);
        return Math.Clamp(scrollRect.GetChildCenteredOnViewportNormalizedValue(child) + (.5f - normalizedShiftInViewPort) * share, 0, 1);
    }

    /// <summary>Which child stands in the middle, with the way to the next one as a fraction; for children in equal steps.</summary>
    public static float GetChildIndexFloat(this ScrollView scrollRect, float normalizedPos, RectTransform? customContent = null)
    {
        var content = customContent ?? scrollRect.content!;
        return content.childCount < 2 ? 0
            : ToChildIndex(content, scrollRect.GetChildCenteredOnViewportNormalizedValue((RectTransform)content.GetChild(0)), normalizedPos);
    }

    public static float GetNormalizedPosition(this ScrollView scrollRect) => AlongAxis(scrollRect, scrollRect.normalizedPosition);

    public static Vector2 GetNormalizedPosition(this ScrollView scrollRect, float value)
    {
        value = Clamp(scrollRect, value);
        return new Vector2(scrollRect.horizontal ? value : 0, scrollRect.vertical ? value : 0);
    }

    public static bool CheckIfObjectInScrollView(this ScrollView scrollRect, RectTransform rectTransform)
        => Upright(scrollRect.viewport.GetWorldRect()).Overlaps(Upright(rectTransform.GetWorldRect()));

    /// <summary>The part of the child that can be seen, in the child's own space.</summary>
    public static Rect GetVisibleRectInViewport(this ScrollView scrollRect, RectTransform child, Padding? viewportPadding = null)
    {
        var viewport = scrollRect.viewport;
        var seen = viewport.rect;
        if (viewportPadding is { } padding)
            seen = Rect.MinMax(seen.min + new Vector2(padding.left, padding.bottom), seen.max - new Vector2(padding.right, padding.top));
        var shared = viewport.ToWorld(seen).GetIntersection(child.GetWorldRect());
        return shared == default ? default : child.ToLocal(shared);
    }

    public static void SetScrollToPosition(this ScrollView scrollRect, Vector2 position)
        => scrollRect.normalizedPosition = scrollRect.TransformLocalPositionToScrollValue(position);

    public static void SetScrollToChild(this ScrollView scrollRect, RectTransform child)
        => scrollRect.normalizedPosition = scrollRect.GetNormalizedPosition(scrollRect.GetChildCenteredOnViewportNormalizedValue(child));

    public static IEnumerator ScrollToNormalizedValue(
        this ScrollView scrollRect, float normalizedValue, float duration, Action<float>? onProcess = null)
        => scrollRect.ScrollToNormalizedValue(normalizedValue, null, duration, onProcess);

    /// <param name="onProcess">Gets the progress after each step.</param>
    public static IEnumerator ScrollToNormalizedValue(
        this ScrollView scrollRect, float normalizedValue, Func<float, float>? easing, float duration, Action<float>? onProcess = null)
    {
        var start = scrollRect.normalizedPosition;
        var finish = scrollRect.GetNormalizedPosition(normalizedValue);
        yield return new Tween(easing ?? Easings.OutQuad).Play(duration, progress =>
        {
            scrollRect.normalizedPosition = start + (finish - start) * progress;
            onProcess?.Invoke(progress);
        });
    }

    public static IEnumerator ScrollViewportCenterToPosition(
        this ScrollView scrollRect, Vector2 position, float duration, Action<float>? onProcess = null)
    {
        var target = AlongAxis(scrollRect, scrollRect.TransformLocalPositionToScrollValue(position));
        yield return scrollRect.ScrollToNormalizedValue(target, duration, onProcess);
    }

    public static IEnumerator ScrollViewportCenterToChild(
        this ScrollView scrollRect, RectTransform child, float duration, Action<float>? onProcess = null)
        => scrollRect.ScrollViewportCenterToChild(child, null, duration, onProcess);

    public static IEnumerator ScrollViewportCenterToChild(
        this ScrollView scrollRect, RectTransform child, Func<float, float>? easing, float duration, Action<float>? onProcess = null)
    {
        yield return scrollRect.ScrollToNormalizedValue(
            scrollRect.GetChildCenteredOnViewportNormalizedValue(child), easing, duration, onProcess);
    }

    public static IEnumerator ScrollViewportLeftToChild(
        this ScrollView scrollRect, RectTransform child, float duration, Action<float>? onProcess = null)
        => scrollRect.ScrollViewportLeftToChild(child, null, duration, onProcess);

    public static IEnumerator ScrollViewportLeftToChild(
        this ScrollView scrollRect, RectTransform child, Func<float, float>? easing, float duration, Action<float>? onProcess = null)
    {
        yield return scrollRect.ScrollToNormalizedValue(
            scrollRect.GetChildStartedFromViewportNormalizedValue(child), easing, duration, onProcess);
    }

    public static void AdjustLayoutGroupForScrollSnapping(this ScrollView scrollRect)
        => scrollRect.AdjustLayoutGroupForScrollSnapping(scrollRect.content!.GetComponent<LineLayout>()!);

    /// <summary>As much room around each item as the viewport leaves free beside itself, so that one item at a time fills it.</summary>
    public static void AdjustLayoutGroupForScrollSnapping(this ScrollView scrollRect, LineLayout layoutGroup)
    {
        var gap = (scrollRect.rect.size.X - scrollRect.viewport.size.X) / 2;
        var rounded = MathF.Round(gap);
        layoutGroup.spacing = gap;
        var padding = layoutGroup.padding;
        if (scrollRect.horizontal)
            padding = padding with { left = rounded, right = rounded };
        if (scrollRect.vertical)
            padding = padding with { top = rounded, bottom = rounded };
        layoutGroup.padding = padding;
    }

    /// <summary>Makes an item of a list as long as what it holds.</summary>
    public static void OnScrollElement(this ScrollView scrollRect, RectTransform element)
    {
        var layoutRoot = (RectTransform)element.GetChild(0);
        if (layoutRoot.GetComponent<ContentFitter>() == null)
            return;
        layoutRoot.sceneObject.SetActive(true);
        layoutRoot.engine.layout.Rebuild(layoutRoot);
        var length = AlongAxis(scrollRect, layoutRoot.size);
        if (element.GetComponent<LayoutElement>() is not { } layout)
            element.SetSize(scrollRect.horizontal ? RectAxis.Horizontal : RectAxis.Vertical, length);
        else if (scrollRect.horizontal)
            layout.preferredWidth = length;
        else
            layout.preferredHeight = length;
    }

    /// <summary>On a dense screen a finger covers more pixels before it drags.</summary>
    public static void AdjustDragThreshold(int baseScreenDpi)
    {
        var engine = Engine.current;
        var dpi = engine.device.density > 0 ? engine.device.density : baseScreenDpi;
        engine.pointer.dragThreshold = (int)MathF.Round(dpi * DragThreshold / baseScreenDpi);
    }

    /// <summary>Of a child in the middle of the viewport, even where the content can't go.</summary>
    internal static float GetCenteredValue(ScrollView scrollRect, RectTransform child)
        => AlongAxis(scrollRect, ToScrollValue(scrollRect, PlaceInContent(scrollRect, child, child.rect.center)));

    /// <param name="first">The value of the first child.</param>
    internal static float ToChildIndex(RectTransform content, float first, float value)
        => (value - first) / (1 - 2 * first) * (content.childCount - 1);

    private static Vector2 ToScrollValue(ScrollView scrollRect, Vector2 position)
    {
        var view = scrollRect.viewport.size;
        var hidden = scrollRect.content!.size - view;
        var now = scrollRect.normalizedPosition;
        return new Vector2(
            scrollRect.horizontal ? Share(position.X - view.X / 2, hidden.X) : now.X,
            scrollRect.vertical ? Share(position.Y - view.Y / 2, hidden.Y) : now.Y);
    }

    private static Vector2 PlaceInContent(ScrollView scrollRect, RectTransform child, Vector2 point)
    {
        var content = scrollRect.content!;
        var place = content.InverseTransformPoint(child.TransformPoint(new Vector3(point, 0)));
        return new Vector2(place.X, place.Y) + content.size * content.pivot;
    }

    private static float AlongAxis(ScrollView scrollRect, Vector2 value) => scrollRect.horizontal ? value.X : value.Y;

    private static float Share(float part, float whole) => whole <= float.Epsilon ? 0 : part / whole;

    private static float Clamp(ScrollView scrollRect, float value)
        => scrollRect.movement == ScrollMovement.Unrestricted ? value : Math.Clamp(value, 0, 1);

    private static Rect Upright(Rect rect) => Rect.MinMax(Vector2.Min(rect.min, rect.max), Vector2.Max(rect.min, rect.max));
}
