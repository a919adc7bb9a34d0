using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.PooledScroll;

namespace Client.Ui;

/// <summary>An entry of a pooled list whose clicks stay the same while widgets come and go.</summary>
public abstract class ClickableWidgetProxy<T>(WidgetPool<T> pool) : BaseStaticSizeWidgetProxy<T>(pool) where T : Component
{
    private readonly List<(ClickRegistratorProxy proxy, Func<T, IClickRegistrator> findButton)> _clicks = [];

    /// <summary>The clicks of one button, on whichever widget shows this entry.</summary>
    public IClickRegistrator Follow(Func<T, IClickRegistrator> findButton)
    {
        var proxy = new ClickRegistratorProxy();
        _clicks.Add((proxy, findButton));
        if (widget != null)
            proxy.SetTarget(findButton(widget));
        return proxy;
    }

    public override void Show()
    {
        base.Show();
        foreach (var (proxy, findButton) in _clicks)
            proxy.SetTarget(findButton(widget!));
    }

    protected override void ClearInternal(T widget)
    {
        foreach (var (proxy, _) in _clicks)
            proxy.ResetTarget();
    }
}
