/*
 * Copies the size, anchors, pivot, position, scale and rotation of a given transform onto its own,
 * and the size also into a layout element as the preferred one.
 */
using Orvex;

namespace QuarnMobile.Ui.PooledScroll;

/// <summary>Keeps the room of an entry in the list's layout.</summary>
public sealed class WidgetPlaceholder : Component
{
    private LayoutElement? _layoutElement;

    public RectTransform rectTransform => rect;

    public void Prepare(RectTransform desired)
    {
        // Found or added on the first call and kept, so repeated calls only overwrite its values.
        _layoutElement ??= GetOrAdd<LayoutElement>();
        _layoutElement.preferredHeight = desired.size.Y;
        _layoutElement.preferredWidth = desired.size.X;
        rect.anchorMin = desired.anchorMin;
        rect.anchorMax = desired.anchorMax;
        rect.pivot = desired.pivot;
        rect.sizeDelta = desired.sizeDelta;
        rect.anchoredPosition = desired.anchoredPosition;
        rect.localScale = desired.localScale;
        rect.rotation = desired.rotation;
    }
}
