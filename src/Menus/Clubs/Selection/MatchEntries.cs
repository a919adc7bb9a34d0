using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.PooledScroll;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

/// <summary>An entry of the club list: a club or an event.</summary>
public interface IMatchEntryWidget;

public abstract class BaseMatchEntryContext;

public abstract class BaseMatchEntryWidget : KelvoBehavior
{
    /// <param name="distance">From the middle of the list, in entries; less than 0 at the left.</param>
    public virtual void SetDistance(float distance) => rect.anchoredPosition = MatchEntryCard.GetShift(distance);
}

/// <summary>What the list lends to the entries in view. It keeps its card for as long as it shows the same entry.</summary>
[Original(PrefabPaths.MatchEntryContainer)]
public sealed class MatchEntryContainerWidget : KelvoBehavior, IExample
{
    private UiInputClickRegistrator _asideClickRegistrator;
    private float _distance;

    public BaseMatchEntryWidget? contentWidget { get; private set; }

    /// <summary>Beside the middle the whole entry is a button that turns the list to it.</summary>
    public void SetDistance(float distance)
    {
        _distance = distance;
        _asideClickRegistrator.uiInputEventListener.enabled = MathF.Abs(distance) > .5f;
        contentWidget!.SetDistance(distance);
    }

    public void Fill(BaseMatchEntryContext context) => contentWidget = context switch
    {
        ClubWidget.Context club => Hold<ClubWidget>(PrefabPaths.GetClubSelectWidgetFullPath(club.club.clubIndex), widget => widget.Prepare(club)),
        VipBrawlEventWidget.Context brawl => Hold<VipBrawlEventWidget>(PrefabPaths.GetVipBrawlEventWidgetFullPath(), widget => widget.Fill(brawl)),
        _ => throw new ArgumentOutOfRangeException(nameof(context)),
    };

    public void ShowExample() => Fill(new VipBrawlEventWidget.Context { state = new VipBrawlEventWidget.Context.LockedState { ratingToUnlock = 1200 } });

    // kept as one picture, as most cards stand still, and at a size that is dear to draw
    protected override Node Build() => Clickable(Box().Size(MatchEntryCard.Width, MatchEntryCard.Height).With<CanvasGroup>(group => group.isLayer = true))
        .As(out _asideClickRegistrator);

    protected override void OnCreated() =>
        _asideClickRegistrator.SetOnClick(() => GetComponentInParent<ClubSelectionMatchMenu>()!.ScrollToEntry(_distance));

    private T Hold<T>(string path, Action<T> fill) where T : BaseMatchEntryWidget => rect.ResizeGrid(engine.resources.Load<T>(path)!, fill);
}

/// <summary>What flows hold of an entry: it stays while cards come into view and leave it.</summary>
public abstract class BaseMatchEntryWidgetProxy(WidgetPool<MatchEntryContainerWidget> pool)
    : ClickableWidgetProxy<MatchEntryContainerWidget>(pool), IMatchEntryWidget
{
    private float _distance;

    public RectTransform rectTransform => placeholder.rectTransform;

    protected abstract BaseMatchEntryContext entryContext { get; }

    public void SetDistance(float distance)
    {
        _distance = distance;
        widget?.SetDistance(distance);
    }

    protected override void FillInternal(MatchEntryContainerWidget container)
    {
        container.Fill(entryContext);
        container.SetDistance(_distance);
    }
}

public abstract class BaseMatchEntryWidgetProxy<T>(WidgetPool<MatchEntryContainerWidget> pool) : BaseMatchEntryWidgetProxy(pool)
    where T : BaseMatchEntryWidget
{
    /// <summary>None while the entry is out of view.</summary>
    protected T? typedWidget => (T?)widget?.contentWidget;

    /// <summary>A latch that stands for the same one of whichever card shows the entry.</summary>
    protected IClickRegistrator Forward(Func<T, IClickRegistrator> getTarget) => Follow(container => getTarget((T)container.contentWidget!));
}
