/*
 * Holds one placeholder per list entry and reports its own enabling and late updates, which
 * ScrollContentActivator uses to time its work. Fill gives each proxy the placeholder at its index
 * and then lays them out.
 */
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;

namespace QuarnMobile.Ui.PooledScroll;

/// <summary>The content of a list's scroll view: a row, column or grid with a placeholder for each entry.</summary>
public sealed class ContentRoot : KelvoBehavior
{
    private readonly WidgetPlaceholder _widgetPlaceholderPrefab;
    private int _lastLateUpdateInvocationFrame = -1;

    public ContentRoot() => Nodes.Original(static () => Nodes.Box().Name("Placeholder"), out _widgetPlaceholderPrefab);

    public event Action? onEnabled;
    public event Action? onLateUpdate;

    public bool isEnabled { get; private set; }

    public bool isLateUpdateInvokedAtThisFrame => _lastLateUpdateInvocationFrame == frame.number;

    public RectTransform GetRectTransform() => rect;

    public void Fill(IReadOnlyList<IWidgetProxy> widgetProxies)
    {
        transform.ResizeGrid(_widgetPlaceholderPrefab, widgetProxies.Count, (placeholder, i) => widgetProxies[i].SetPlaceholder(placeholder));
        // Has to come after the resize, when each placeholder has been prepared by its proxy.
        engine.layout.Rebuild(rect);
    }

    protected override void OnEnabled()
    {
        isEnabled = true;
        onEnabled?.Invoke();
    }

    protected override void OnDisabled() => isEnabled = false;

    protected override void OnLateUpdate()
    {
        // Noted before the event, so an activator made inside a handler sees that this frame's
        // late update has come and refreshes at once.
        _lastLateUpdateInvocationFrame = frame.number;
        onLateUpdate?.Invoke();
    }
}
