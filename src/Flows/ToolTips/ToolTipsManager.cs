using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Goods;
using Common.Localization;
using Orvex;

namespace Client.Scenarios.Flows.ToolTips;

public enum ToolTipState
{
    Scheduled = 0,
    Shown = 1,
    Hidden = 2,
}

public sealed record ToolTip(RectTransform origin, Direction preferredDirection, BaseToolTipContent toolTipContentPrefab, object? toolTipContentContext);

public interface IToolTipHandler
{
    ToolTipState state { get; }
}

/// <summary>One tool tip at a time: a new one replaces the last, and the next press closes it.</summary>
public interface IToolTipsManager
{
    IToolTipHandler Show<TContext>(
        RectTransform origin, Direction preferredDirection, BaseToolTipContent<TContext> toolTipContentPrefab, TContext toolTipContentContext);

    /// <summary>Only for a tool tip that isn't hidden yet.</summary>
    void Hide(IToolTipHandler tooltip);

    /// <summary>Whatever is shown, before a screen that nobody has asked for covers what it points at.</summary>
    void HideAny();
}

public sealed class ToolTipsManager : IToolTipsManager
{
    internal ToolTipHandler? toolTipHandler { get; private set; }

    public IToolTipHandler Show<TContext>(
        RectTransform origin, Direction preferredDirection, BaseToolTipContent<TContext> toolTipContentPrefab, TContext toolTipContentContext)
    {
        // at once, or the owner of the replaced one would try to hide it
        toolTipHandler?.state = ToolTipState.Hidden;
        return toolTipHandler = new ToolTipHandler(new(origin, preferredDirection, toolTipContentPrefab, toolTipContentContext));
    }

    public void Hide(IToolTipHandler tooltip)
    {
        if (toolTipHandler == null)
            throw new Exception("No tooltip");
        if (toolTipHandler.state == ToolTipState.Hidden)
            throw new Exception("Tooltip is already closed");
        if (tooltip != toolTipHandler)
            throw new Exception("Invalid tooltip handler");
        if (toolTipHandler.hideRequested)
            throw new Exception("Hide is already requested");
        toolTipHandler.hideRequested = true;
    }

    public void HideAny() => toolTipHandler?.hideRequested = true;

    internal sealed class ToolTipHandler(ToolTip toolTip) : IToolTipHandler
    {
        public ToolTip toolTip { get; } = toolTip;
        public ToolTipState state { get; set; }
        public bool hideRequested { get; set; }
    }
}

public static class ToolTipsManagerExtensions
{
    public static IToolTipHandler Show<TContent, TContext>(this IToolTipsManager manager, ToolTipSetup<TContent> setup, TContext context)
        where TContent : BaseToolTipContent<TContext>, new()
        => manager.Show(setup.origin, setup.direction, setup.prefab, context);

    /// <param name="values">For a text that has room for them.</param>
    public static IToolTipHandler ShowText(this IToolTipsManager manager, UntitledToolTipSetup setup, params object[] values)
        => manager.Show(setup, new UntitledToolTipContext(Texts.Get(setup.textKey, values)));

    /// <param name="values">For a body that has room for them.</param>
    public static IToolTipHandler ShowText(this IToolTipsManager manager, TitledToolTipSetup setup, params object[] values)
        => manager.Show(setup, new TitledToolTipContext(Texts.Get(setup.titleKey), Texts.Get(setup.bodyKey, values)));

    public static IToolTipHandler ShowText(this IToolTipsManager manager, TitledToolTipWithIconSetup setup)
        => manager.Show(setup, new TitledToolTipWithIconContext(setup.icon, Texts.Get(setup.titleKey), Texts.Get(setup.bodyKey)));

    public static IToolTipHandler ShowGood(this IToolTipsManager manager, ToolTipSetup<GoodToolTipContent> setup, BaseGoodView good) =>
        manager.Show<GoodToolTipContent, GoodToolTipContext>(setup, new UsualGoodToolTipContext(good));

    /// <param name="values">For a description that has room for them.</param>
    public static IToolTipHandler ShowLockedGood(
        this IToolTipsManager manager, ToolTipSetup<GoodToolTipContent> setup, BaseGoodView good, string titleKey, string descriptionKey, params object[] values) =>
        manager.Show<GoodToolTipContent, GoodToolTipContext>(setup, new LockedGoodToolTipContext(good, Texts.Get(titleKey), Texts.Get(descriptionKey, values)));

    public static IToolTipHandler ShowGoods(this IToolTipsManager manager, TitledToolTipGoodsSetup setup, BaseGoodView[] goods)
        => manager.Show(setup, new TitledToolTipGoodsContext(Texts.Get(setup.titleKey), goods));

    /// <summary>For a screen that closes, whatever became of its last tool tip.</summary>
    public static void HideIfShown(this IToolTipsManager manager, IToolTipHandler? tooltip)
    {
        if (tooltip is ToolTipsManager.ToolTipHandler { state: not ToolTipState.Hidden, hideRequested: false })
            manager.Hide(tooltip);
    }
}
