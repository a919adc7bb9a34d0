/*
 * Fills the collections tab with a scrolling grid of cards and a line of totals. Prepare sorts the
 * contexts, has the base class make a proxy for each, sums up the balls and scrolls to the wanted
 * episode. Later changes come through RefreshCollection, which finds the proxy by episode key, and
 * through FillStatistic. Each card hands its collection on to the background, deck and progress
 * widgets and its reward to the mini card.
 */
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Pve;
using Client.Ui.Views.Pve.EpisodeBallsCollectionReward;
using Client.Ui.Views.Pve.EpisodeBallsCollections;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using Quarn;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.EpisodeBallsCollections;

[Original("Prefabs/Pve/CollectionsSection")]
public sealed class EpisodeBallsCollectionsSectionWidget : CardsSectionWidget<EpisodeBallsCollectionCardWidget, EpisodeBallsCollectionCardWidget.Context>, IExample
{
    private TextLocalization _completedCollectionsValue;
    private TextLocalization _collectedBallsValue;

    /// <summary>
    /// Cards must be prepared before ScrollTo, which looks the episode up among them; a key that is
    /// not there throws.
    /// </summary>
    public void Prepare(Context context)
    {
        // The sort decides the places in the grid. Episode keys must differ, since they become the
        // keys of a dictionary and a duplicate throws.
        PrepareCards(context.collections.OrderBy(card => card.collectionView.order), card => card.collectionView.episodeKey);
        FillStatistic([.. context.collections.Select(card => card.collectionView)]);
        ScrollTo(context.initialScrollEpisodeKey);
    }

    /// <summary>
    /// The proxy keeps the new context even while its card is out of view. The totals are not
    /// touched, so call FillStatistic as well when a count changes.
    /// </summary>
    public void RefreshCollection(EpisodeBallsCollectionCardWidget.Context context) => cards[context.collectionView.episodeKey].Refresh(context);

    public void FillStatistic(CollectionView[] collections)
    {
        _completedCollectionsValue.Format(collections.Count(collection => collection.completed), collections.Length);
        // A completed collection counts with all its balls, whatever their own flags say. One
        // completed with 10 balls, 7 of them flagged, and an open one with 4 of 10 give 14 of 20.
        _collectedBallsValue.Format(
            collections.Sum(collection => collection.balls.Count(ball => ball.collected || collection.completed)),
            collections.Sum(collection => collection.balls.Length));
    }

    public void ShowExample() => Prepare(PveExamples.collections);

    protected override Node Build() => Box(
        CardList(columns: 2),
        Row(Icon("full rack", 52), Pattern("PveCompletedCollections", Strong, out _completedCollectionsValue),
                Box().Width(Space.Row), Icon("balls", 52), Pattern("PveCollectedBalls", Strong, out _collectedBallsValue))
            .Style(Well).Padding(Space.Cards, 0).Spacing(Space.Snug).At(Anchor.TopRight).Height(76)).Fill();

    public sealed record Context(EpisodeBallsCollectionCardWidget.Context[] collections, string initialScrollEpisodeKey) : PveRootMenu.ISectionContext
    {
        public SectionMode sectionMode => SectionMode.EpisodeBallsCollections;
    }
}

/// <summary>
/// Cards come from a pool and may be filled for another episode, so Refresh sets each state both
/// ways and relies on nothing left from before.
/// </summary>
public sealed class EpisodeBallsCollectionCardWidget : CardWidget<EpisodeBallsCollectionCardWidget.Context>
{
    /// <summary>
    /// Shared by the cover, the details gradient and the left edge of the text column, which must
    /// move together.
    /// </summary>
    private const float CoverWidth = 330;

    private UiInputClickRegistrator _clickRegistrator;
    private EpisodeBackgroundWidget _episodeBackgroundWidget;
    private VertexGradient _detailsGradient;
    private TextLocalization _episodeNumber;
    private PveEpisodeBallsCollectionProgressWidget _progressWidget;
    private SceneObject _activeStateRoot;
    private SceneObject _lockedStateRoot;
    /// <summary>
    /// The veil and lock over the cover, separate from _lockedStateRoot, which takes the place of
    /// the deck and the reward.
    /// </summary>
    private SceneObject _lockedCoverGo;
    private TextLocalization _lockedByEpisodeText;
    private EpisodeBallsCollectionDeckWidget _deckWidget;
    private RewardGoodMiniCardWidget _collectionRewardWidget;
    private SceneObject _readyToCollectState;
    private CounterBadgeWidget _counterBadge;
    private UntitledToolTipSetup _lockedToolTipSetup;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    /// <summary>Its text takes the number of the episode.</summary>
    public UntitledToolTipSetup lockedToolTipSetup => _lockedToolTipSetup;

    /// <summary>
    /// The parts for active and locked are switched by the same flag, so just one of the two roots
    /// is seen. The other parts are filled even on a locked card.
    /// </summary>
    public override void Refresh(Context context)
    {
        var (collection, reward, badgesCount) = context;
        _episodeBackgroundWidget.Refresh(
            new EpisodeBackgroundWidget.Context(
                collection.active, collection.coverBackground, collection.character, collection.backgoundGradient, collection.flipCharacter));
        // Runs from top to bottom beside the cover, whose own gradient runs sideways, and is
        // hidden while the card is locked.
        _detailsGradient.SetGradient(collection.detailsGradient, horizontal: false);
        _detailsGradient.sceneObject.SetActive(collection.active);
        // The first collection has order 0 and reads as episode 1; the locked text below uses the
        // same number.
        _episodeNumber.Format(collection.order + 1);
        _lockedByEpisodeText.Format(collection.order + 1);
        _activeStateRoot.SetActive(collection.active);
        _lockedStateRoot.SetActive(!collection.active);
        _lockedCoverGo.SetActive(!collection.active);
        _progressWidget.Refresh(collection);
        _deckWidget.Refresh(collection);
        // The mini card gets both flags of the reward, while the ribbon below follows
        // readyToCollect alone.
        _collectionRewardWidget.Fill(reward.good, reward.readyToCollect, reward.collected);
        _readyToCollectState.SetActive(reward.readyToCollect);
        _counterBadge.SetBadge(badgesCount);
    }

    /// <summary>
    /// The cover and the gradient share a rounded box at the bottom. The text column starts to the
    /// right of the cover, and the badge comes last, outside that box.
    /// </summary>
    protected override Node Build() => Clickable(Box(
            Box(
                Box().Fill(CoverWidth, 0).With<Image>().As(out _detailsGradient),
                Box(New(static () => new EpisodeBackgroundWidget(310), out _episodeBackgroundWidget).Fill(),
                    Veil(.55f).Add(Icon("lock", 96).At(Anchor.Center)).As(out _lockedCoverGo)).Anchor(0, 0, 0, 1).Pivot(0, .5f).Width(CoverWidth))
                .Fill().Rounded(Corner.Card),
            Column(
                    Row(Pattern("PveEpisodeNumber", Heading, out _episodeNumber), Spacer(), New(out _progressWidget).Width(230)).Height(44),
                    Row(
                            New(static () => new EpisodeBallsCollectionDeckWidget(62, hasBadges: false), out _deckWidget),
                            Stack(New(static () => new RewardGoodMiniCardWidget(.62f), out _collectionRewardWidget),
                                Ribbon(Palette.fern, "RewardClaim").As(out _readyToCollectState)))
                        .Spacing(Space.Margin).Flex(1, 1).As(out _activeStateRoot),
                    Column(Icon("full rack", 190).Style(Done), Pattern("PveCollectionLocked", Message, out _lockedByEpisodeText))
                        .Spacing(Space.Small).Flex(1, 1).As(out _lockedStateRoot))
                .Stretch().Spacing(Space.Small).Fill(CoverWidth + Space.Padding, Space.Cards, Space.Padding, Space.Row),
            New(out _counterBadge)))
        .Style(Lifted).Size(908, 380).As(out _clickRegistrator).WithToolTip(Direction.Up, "PveCollectionLockedToolTip", out _lockedToolTipSetup);

    /// <summary>
    /// Refresh takes it apart by position, as does the details menu's example, so a change in the
    /// order of these parameters must be followed there.
    /// </summary>
    public sealed record Context(CollectionView collectionView, CollectionRewardView collectionRewardView, BadgesCount badgesCount);
}

/// <summary>
/// Shows either a bar with its count or a "completed" tag, never both. The card and the details
/// menu both use it.
/// </summary>
public sealed class PveEpisodeBallsCollectionProgressWidget : KelvoBehavior
{
    private ProgressBarWidget _progressBar;
    private Text _completionProgressText;
    private SceneObject _completedStateGo;

    public void Refresh(CollectionView view)
    {
        // Counts the balls' own flags only, unlike FillStatistic. A completed collection may
        // differ here, but its bar is hidden below.
        var collected = view.balls.Count(ball => ball.collected);
        // The text goes along as an argument, so the bar writes the count itself.
        _progressBar.SetProgress(collected, view.balls.Length, _completionProgressText);
        _progressBar.sceneObject.SetActive(!view.completed);
        _completedStateGo.SetActive(view.completed);
    }

    protected override Node Build() => Column(
        ProgressBar(Palette.honey, 36, out _progressBar).Add(BarText(out _completionProgressText)),
        Tag(Palette.fern, Sign("check", 24), Text("PveCollectionCompleted", SmallNumber)).Height(40).As(out _completedStateGo)).Stretch();
}
