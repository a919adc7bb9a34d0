using Art.Theme;
using Client.Ui.Views;
using Client.Ui.Views.Events;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.PooledScroll;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Events;

/// <summary>A card for each event.</summary>
[Original("Prefabs/Menus/EventsMenu")]
public sealed class EventsMenu : BaseMenu, IMenu<EventsMenu.Context>
{
    private ScrollView _scrollRect;
    private ContentRoot _contentRoot;
    private RectTransform _poolRoot;
    private EventCardWidget _cardPrefab;
    private WidgetPool<EventCardWidget>? _pool;
    private ScrollContentActivator? _scrollContentActivator;

    /// <summary>In the order of the views.</summary>
    public IReadOnlyList<EventCardWidgetProxy> cards { get; private set; } = [];

    public void Prepare(Context context)
    {
        var pool = _pool ??= new(_poolRoot, _cardPrefab, new ActivationWidgetPoolFactory());
        _scrollContentActivator?.Dispose();
        cards = Array.ConvertAll(context.eventCollectionView.eventViews, view => new EventCardWidgetProxy(pool, view));
        _scrollContentActivator = new(_scrollRect, _contentRoot, null, _contentRoot.rect, cards);
        _scrollRect.horizontalNormalizedPosition = 0;
    }

    public override void ShowExample()
    {
        var time = new ConstantDataProvider<TimeSpan>(TimeSpan.FromMinutes(1830));
        Prepare(new(new()
        {
            eventViews =
            [
                new FreeAttemptSpinWheelCardView(),
                new UnavailableCardView { unlockRating = 120 },
                new WinStreakEventCardView { state = new WinStreakEventCardView.AvaliableState { remainingEventDataProvider = time, remainingStreak = 2 } },
                new VipBrawlEventCardView { state = new VipBrawlEventCardView.WaitToStartEventState { nextStartEventDataProvider = time } },
                new FervoTournamentEventCardView(),
            ],
        }));
        base.ShowExample();
    }

    protected override Node Build()
    {
        Original(out _cardPrefab);
        var width = Canvas.ReferenceSize.X;
        var row = Row().Spacing(Space.Cards).Padding(Space.Margin, 0).With<LayoutElement>(element => element.minWidth = width);
        return LobbyScreen(PooledList(RectAxis.Horizontal, row, out _scrollRect, out _contentRoot, out _poolRoot)
            .At(Anchor.Center).Size(width, EventCardWidget.Height + 2 * Space.Wide));
    }

    public sealed record Context(EventCollectionView eventCollectionView);
}
