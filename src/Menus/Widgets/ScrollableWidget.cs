using System.Numerics;
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using Quarn;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.AnimationController;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Base;

/// <summary>A carousel: one item rests in the middle and the others fade. Its owner polls the arrows.</summary>
/// <param name="autoscrollTimeDelay">Left alone for so many seconds, it moves on by itself.</param>
public sealed class ScrollableWidget(float? autoscrollTimeDelay = null) : KelvoBehavior
{
    private const float ScrollByButtonDuration = .3f;
    private const float AutoscrollDuration = .6f;

    private ScrollView _scrollRect;
    private RowLayout _row;
    private ScrollRectChildAutoScroller _scrollRectChildAutoScroller;
    private SimpleAnimationController _leftScrollButtonAnimationController;
    private SimpleAnimationController _rightScrollButtonAnimationController;
    private UiInputClickRegistrator _leftClickRegistrator;
    private UiInputClickRegistrator _rightClickRegistrator;
    private IReadOnlyList<IScrollItem> _scrollableWidgets = [];
    private int _closestWidgetIndex;
    private float? _autoscrollCountdown;

    /// <summary>With the number of items and the index of the first to be shown.</summary>
    public event Action<int, int>? onScrollableElementsSet;
    public event Action<int>? onClosestWidgetChanged;

    public interface IScrollItem
    {
        Transform transform { get; }

        /// <param name="fade">From 0 in the middle to 1 a place away.</param>
        void SetFade(float fade);
    }

    /// <summary>The parent of the items.</summary>
    public RectTransform content => _scrollRect.content!;
    public IClickRegistrator leftClickRegistrator => _leftClickRegistrator;
    public IClickRegistrator rightClickRegistrator => _rightClickRegistrator;

    public void SetScrollableWidgets(IReadOnlyList<IScrollItem> items, int initialIndex)
    {
        (_scrollableWidgets, _autoscrollCountdown) = (items, null);
        _scrollRect.enabled = items.Count != 1;
        if (items.Count > 0)
        {
            MakeRoomAtEnds();
            ScrollToWidget(initialIndex, 0);
            Pose(Math.Min(initialIndex, items.Count - 1));
        }
        onScrollableElementsSet?.Invoke(items.Count, initialIndex);
    }

    public void RestartAutoScroll() => _autoscrollCountdown = autoscrollTimeDelay;

    public void ScrollToWidget(int index, float duration) =>
        _scrollRectChildAutoScroller.ScrollToChild((RectTransform)_scrollableWidgets[Math.Min(index, _scrollableWidgets.Count - 1)].transform, duration);

    public void ScrollToLeft()
    {
        if (_closestWidgetIndex > 0)
            ScrollToWidget(_closestWidgetIndex - 1, ScrollByButtonDuration);
    }

    public void ScrollToRight() => ScrollToWidget(_closestWidgetIndex + 1, ScrollByButtonDuration);

    protected override void OnCreated() => _scrollRect.onValueChanged += OnScroll;

    protected override void OnUpdate()
    {
        _autoscrollCountdown -= frame.deltaTime;
        if (!(_autoscrollCountdown <= 0))
            return;
        _autoscrollCountdown = null;
        ScrollToWidget((_closestWidgetIndex + 1) % _scrollableWidgets.Count, AutoscrollDuration);
    }

    protected override Node Build() => Box(
        Scroll(RectAxis.Horizontal, Row().Spacing(Space.Cards).As(out _row), out _scrollRect).Fill().As(out _scrollRectChildAutoScroller),
        Arrow("back", out _leftScrollButtonAnimationController).At(Anchor.Left, Space.Row).As(out _leftClickRegistrator),
        Arrow("next", out _rightScrollButtonAnimationController).At(Anchor.Right, -Space.Row).As(out _rightClickRegistrator));

    private static Node Arrow(string sign, out SimpleAnimationController appearance)
    {
        var arrow = RoundButton(OnDark, sign).As(out appearance);
        appearance.Clip(1).Track(value => arrow.alpha = value, 0, 1);
        return arrow;
    }

    /// <summary>So that the first and the last item can stand in the middle.</summary>
    private void MakeRoomAtEnds()
    {
        engine.layout.Rebuild(rect.parent as RectTransform ?? rect);
        engine.layout.Rebuild(content);
        _row.padding = new Padding((_scrollRect.viewport.size.X - ((RectTransform)_scrollableWidgets[0].transform).size.X) / 2, 0);
        engine.layout.Rebuild(content);
    }

    private void OnScroll(Vector2 position)
    {
        if (_scrollableWidgets.Count > 1)
            Pose(_scrollRect.GetChildIndexFloat(position.X));
    }

    /// <param name="place">The index of the item in the middle; not whole between two.</param>
    private void Pose(float place)
    {
        var closest = Math.Clamp((int)MathF.Round(place), 0, _scrollableWidgets.Count - 1);
        var centredness = Math.Min(1, 2 * Math.Abs(place % 1 - .5f));
        _leftScrollButtonAnimationController.SetNormalizedTimeWithStop(closest > 0 ? centredness : 0);
        _rightScrollButtonAnimationController.SetNormalizedTimeWithStop(closest < _scrollableWidgets.Count - 1 ? centredness : 0);
        if (closest != _closestWidgetIndex)
        {
            _closestWidgetIndex = closest;
            onClosestWidgetChanged?.Invoke(closest);
        }
        for (var i = 0; i < _scrollableWidgets.Count; i++)
            _scrollableWidgets[i].SetFade(Math.Min(1, Math.Abs(place - i)));
        RestartAutoScroll();
    }
}

/// <summary>A dot for each item of a carousel.</summary>
public sealed class ScrollableWidgetContentIndicator(ScrollableWidget scrollableWidget) : KelvoBehavior
{
    private ScrollableWidgetColoredIndicatorElement _indicatorPrefab;
    private RectTransform _indicatorsRoot;
    private IScrollableMenuIndicatorElement[] _indicators = [];

    protected override void OnEnabled()
    {
        scrollableWidget.onScrollableElementsSet += OnScrollableElementsSet;
        scrollableWidget.onClosestWidgetChanged += SetActiveWidget;
    }

    protected override void OnDisabled()
    {
        scrollableWidget.onScrollableElementsSet -= OnScrollableElementsSet;
        scrollableWidget.onClosestWidgetChanged -= SetActiveWidget;
    }

    protected override Node Build()
    {
        Original(out _indicatorPrefab);
        return Row().Spacing(Space.Snug).As(out _indicatorsRoot);
    }

    private void OnScrollableElementsSet(int count, int initialIndex)
    {
        _indicators = _indicatorsRoot.ResizeGrid(_indicatorPrefab, count);
        SetActiveWidget(initialIndex);
    }

    private void SetActiveWidget(int index)
    {
        for (var i = 0; i < _indicators.Length; i++)
            _indicators[i].SetActive(i == index);
    }
}
