using Art.Theme;
using Orvex;
using Quarn;
using QuarnMobile.Ui.PooledScroll;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve;

public abstract class CardWidget<TContext> : KelvoBehavior
{
    public abstract void Refresh(TContext context);
}

/// <summary>Keeps a card's data and its clicks while the card itself is scrolled out of view.</summary>
public sealed class CardWidgetProxy<TCard, TContext>(WidgetPool<TCard> pool, TContext context) : ClickableWidgetProxy<TCard>(pool) where TCard : CardWidget<TContext>
{
    public void Refresh(TContext newContext)
    {
        context = newContext;
        widget?.Refresh(context);
    }

    protected override void FillInternal(TCard card) => card.Refresh(context);
}

/// <summary>One card for each episode, in a grid that scrolls below the tabs.</summary>
public abstract class CardsSectionWidget<TCard, TContext> : KelvoBehavior where TCard : CardWidget<TContext>, new()
{
    private TCard _cardPrefab;
    private ScrollView _scrollRect;
    private ContentRoot _contentRoot;
    private RectTransform _poolRoot;
    private WidgetPool<TCard>? _pool;
    private ScrollContentActivator? _scrollContentActivator;

    /// <summary>By the key of the episode.</summary>
    public IReadOnlyDictionary<string, CardWidgetProxy<TCard, TContext>> cards { get; private set; }

    protected void PrepareCards(IEnumerable<TContext> contexts, Func<TContext, string> getKey)
    {
        var pool = _pool ??= new(_poolRoot, _cardPrefab, new ActivationWidgetPoolFactory());
        cards = contexts.ToDictionary(getKey, context => new CardWidgetProxy<TCard, TContext>(pool, context));
        _scrollContentActivator?.Dispose();
        _scrollContentActivator = new(_scrollRect, _contentRoot, null, _scrollRect.content!, [.. cards.Values]);
    }

    protected void ScrollTo(string episodeKey) => _scrollRect.SetScrollToChild(cards[episodeKey].placeholder.rectTransform);

    /// <summary>It reaches the edges of the window, so that shadows and badges have room.</summary>
    protected Node CardList(int columns)
    {
        Original(out _cardPrefab);
        var grid = Grid(_cardPrefab.rect.size.X, _cardPrefab.rect.size.Y, columns).Spacing(Space.Cards).Padding(0, Space.Row, 0, Space.Margin).Align(Anchor.Top);
        return PooledList(RectAxis.Vertical, grid, out _scrollRect, out _contentRoot, out _poolRoot)
            .Fill(-Space.Margin, TabsRoom - Space.Row, -Space.Margin, -Space.Margin);
    }
}
