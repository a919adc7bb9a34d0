using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using Quarn;
using QuarnMobile.Ui.PooledScroll;
using QuarnMobile.Ui.RectTransformUtilities;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>A row that scrolls, with widgets for the entries in view alone. Let it reach the edges of the window.</summary>
public abstract class PooledStrip<TWidget> : KelvoBehavior where TWidget : KelvoBehavior, new()
{
    private ScrollView _scrollRect;
    private ContentRoot _contentRoot;
    private RectTransform _poolRoot;
    private TWidget _prefab;
    private ScrollContentActivator? _scrollContentActivator;
    private IWidgetProxy? _keptInView;

    protected WidgetPool<TWidget> pool => field ??= new(_poolRoot, _prefab, new OutOfBoundsWidgetPoolFactory());

    public void EnableScroll() => (_scrollRect.horizontal, _keptInView) = (true, null);

    /// <summary>The player can't reach the entry any more, so the strip sees to it, also when the window shrinks.</summary>
    public void DisableScroll(IWidgetProxy keptInView) => (_scrollRect.horizontal, _keptInView) = (false, keptInView);

    public void ScrollToLeft() => _scrollRect.horizontalNormalizedPosition = 0;

    public void ScrollTo(IWidgetProxy entry) => _scrollRect.SetScrollToChild(entry.placeholder.rectTransform);

    protected void Show(IReadOnlyList<IWidgetProxy> proxies)
    {
        _scrollContentActivator?.Dispose();
        _scrollContentActivator = new(_scrollRect, _contentRoot, null, _contentRoot.rect, proxies);
    }

    protected override void OnUpdate()
    {
        if (_keptInView?.placeholder.rectTransform.worldRect is not { } place || place.xMin >= rect.worldRect.xMin && place.xMax <= rect.worldRect.xMax)
            return;
        _scrollRect.horizontal = true;
        ScrollTo(_keptInView);
        _scrollRect.horizontal = false;
    }

    protected override Node Build()
    {
        Original(out _prefab);
        var row = Row().Padding(Space.Margin, Space.Margin).Spacing(Space.Cards).Align(Anchor.Left);
        return Box(PooledList(RectAxis.Horizontal, row, out _scrollRect, out _contentRoot, out _poolRoot).Fill());
    }
}

/// <summary>A card of a collection, whether it is in view or not. Its marks for the tutorials are there only while it is.</summary>
public interface ICollectionCard : IWidgetProxy
{
    IClickRegistrator clickRegistrator { get; }
    IRectTransformProvider tutorialCenterRectTransformProvider { get; }
    IRectTransformProvider tutorialExperienceRightRectTransformProvider { get; }
    IRectTransformProvider tutorialRectOutlineRectTransformProvider { get; }
}

/// <summary>One collection as a row of cards.</summary>
public abstract class CardStrip<TCard, TView> : PooledStrip<TCard> where TCard : CollectionCardWidget<TView>, new()
{
    private OrderedDictionary<string, CardProxy> _cards = [];

    /// <summary>By key, from left to right. Each refill makes new ones, with new latches.</summary>
    public IReadOnlyDictionary<string, ICollectionCard> cards { get; private set; } = new Dictionary<string, ICollectionCard>();

    public void Refresh(IEnumerable<TView> views)
    {
        _cards = new(views.Select(view => KeyValuePair.Create(GetKey(view), new CardProxy(pool, view))));
        _cards.Values.LastOrDefault()?.isLast = true;
        cards = _cards.ToDictionary(card => card.Key, ICollectionCard (card) => card.Value);
        Show([.. _cards.Values]);
    }

    public void RefreshCard(TView view) => _cards[GetKey(view)].Fill(view);

    protected abstract string GetKey(TView view);

    private sealed class CardProxy(WidgetPool<TCard> pool, TView view) : ClickableWidgetProxy<TCard>(pool), ICollectionCard
    {
        private TView _view = view;

        public bool isLast { get; set; }
        public IClickRegistrator clickRegistrator => field ??= Follow(static card => card.clickRegistrator);
        public IRectTransformProvider tutorialCenterRectTransformProvider => new Follower(this, static marks => marks.center);
        public IRectTransformProvider tutorialExperienceRightRectTransformProvider => new Follower(this, static marks => marks.experienceRight);
        public IRectTransformProvider tutorialRectOutlineRectTransformProvider => new Follower(this, static marks => marks.rectOutline);

        public void Fill(TView newView)
        {
            _view = newView;
            widget?.Fill(newView);
        }

        protected override void FillInternal(TCard card)
        {
            card.Fill(_view);
            card.SetLast(isLast);
        }
    }

    private sealed class Follower(CardProxy card, Func<TutorialPositionSources, RectTransform> mark) : IRectTransformProvider
    {
        public bool hasValue => card.hasWidget;
        public RectTransform value => mark(card.widget!.tutorialPositionSources);
    }
}
