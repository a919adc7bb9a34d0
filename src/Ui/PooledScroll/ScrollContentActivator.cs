using System.Numerics;
using Orvex;
using QuarnMobile.Ui.RectTransformUtilities;

namespace QuarnMobile.Ui.PooledScroll;

/// <summary>
/// Gives a widget to each entry that can be seen and takes it from those that can't, at most once a frame
/// and after everything has scrolled. For new data, dispose it and make another one.
/// </summary>
public sealed class ScrollContentActivator : IDisposable
{
    private readonly IReadOnlyList<IWidgetProxy> _widgetProxies;
    private readonly ScrollView _scrollRect;
    private readonly ContentRoot _contentRoot;
    private readonly RectTransform _viewportContentRoot;
    private readonly RectTransform _viewport;
    private readonly List<int> _toHideIndices = [];
    private readonly List<int> _toShowIndices = [];
    private readonly List<int> _toRefreshIndices = [];
    private Vector2 _arrangedSize;
    private bool _needRefreshElements;

    /// <param name="viewportOverride">Where entries count as seen, if not in the whole scroll view.</param>
    /// <param name="viewportContentRoot">Holds everything whose layout depends on the number of entries.</param>
    public ScrollContentActivator(
        ScrollView scrollRect, ContentRoot contentRoot, RectTransform? viewportOverride, RectTransform viewportContentRoot,
        IReadOnlyList<IWidgetProxy> widgetProxies)
    {
        _scrollRect = scrollRect;
        _contentRoot = contentRoot;
        _viewport = viewportOverride ?? scrollRect.viewport;
        _viewportContentRoot = viewportContentRoot;
        _widgetProxies = widgetProxies;
        if (contentRoot.isEnabled)
        {
            RefreshContent();
            if (contentRoot.isLateUpdateInvokedAtThisFrame)
                RefreshElements();
            else
                _needRefreshElements = true;
        }
        contentRoot.onEnabled += OnContentRootEnabled;
        contentRoot.onLateUpdate += OnContentRootLateUpdated;
        scrollRect.onValueChanged += OnScroll;
    }

    /// <summary>Brings everything into place at once, for those who want to animate it.</summary>
    public void ForceRebuild()
    {
        if (!_contentRoot.isEnabled)
            throw new Exception("Trying to rebuild disabled scroll content");
        RefreshElements();
        _needRefreshElements = false;
    }

    public void Dispose()
    {
        _contentRoot.onEnabled -= OnContentRootEnabled;
        _contentRoot.onLateUpdate -= OnContentRootLateUpdated;
        _scrollRect.onValueChanged -= OnScroll;
        foreach (var proxy in _widgetProxies)
            if (proxy.hasWidget)
                proxy.Hide();
    }

    private void RefreshContent()
    {
        _contentRoot.Fill(_widgetProxies);
        Arrange();
    }

    private void Arrange()
    {
        _contentRoot.engine.layout.Rebuild(_viewportContentRoot);
        _arrangedSize = _contentRoot.GetRectTransform().size;
    }

    private void RefreshElements()
    {
        _toHideIndices.Clear();
        _toShowIndices.Clear();
        _toRefreshIndices.Clear();
        // in a window of another shape the entries would get their new places only after this
        if (_arrangedSize != _contentRoot.GetRectTransform().size)
            Arrange();
        var seen = _viewport.GetWorldRect();
        for (var i = 0; i < _widgetProxies.Count; i++)
        {
            var proxy = _widgetProxies[i];
            var isVisible = _contentRoot.isEnabled && seen.Overlaps(proxy.placeholder.rectTransform.GetWorldRect());
            if (isVisible)
                _toRefreshIndices.Add(i);
            if (isVisible != proxy.hasWidget)
                (isVisible ? _toShowIndices : _toHideIndices).Add(i);
        }

        // those that leave give their widgets to those that come
        foreach (var i in _toHideIndices)
            _widgetProxies[i].Hide();
        foreach (var i in _toShowIndices)
            _widgetProxies[i].Show();
        foreach (var i in _toRefreshIndices)
            _widgetProxies[i].RefreshPosition();
    }

    private void OnContentRootEnabled()
    {
        RefreshContent();
        _needRefreshElements = true;
    }

    private void OnContentRootLateUpdated()
    {
        if (!_needRefreshElements)
            return;
        RefreshElements();
        _needRefreshElements = false;
    }

    private void OnScroll(Vector2 value) => _needRefreshElements = true;
}
