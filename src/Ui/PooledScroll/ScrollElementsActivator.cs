using System.Numerics;
using Orvex;
using QuarnMobile.Ui.RectTransformUtilities;

namespace Quarn;

/// <summary>
/// Switches the items of the scroll view beside it on and off as they come and go.
/// The game's own lists have a <see cref="QuarnMobile.Ui.PooledScroll.ScrollContentActivator"/> instead.
/// </summary>
public sealed class ScrollElementsActivator : KelvoBehavior
{
    private readonly List<ScrollElement> _elements = [];
    private ScrollView _scrollRect = null!;
    private bool _isDirty;

    /// <summary>The viewport of the scroll view unless another is set.</summary>
    public RectTransform? customViewport { get; init; }

    public void AddElement(ScrollElement element)
    {
        _elements.Add(element);
        SetDirty();
    }

    public void RemoveElement(ScrollElement element) => _elements.Remove(element);

    public void SetDirty() => _isDirty = true;

    protected override void OnCreated() => _scrollRect = GetComponent<ScrollView>()!;

    protected override void OnEnabled()
    {
        _scrollRect.onValueChanged += OnScroll;
        SetDirty();
    }

    protected override void OnDisabled() => _scrollRect.onValueChanged -= OnScroll;

    protected override void OnUpdate()
    {
        if (!_isDirty)
            return;
        var seen = (customViewport ?? _scrollRect.viewport).GetWorldRect();
        // what comes on may hold items of its own
        for (var i = 0; i < _elements.Count; i++)
            _elements[i].SetActive(seen.Overlaps(_elements[i].GetWorldRect()));
        _isDirty = false;
    }

    private void OnScroll(Vector2 value) => SetDirty();
}
