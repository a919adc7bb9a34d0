/*
 * Shows the episodes as cards with picture, level range and reward, and one episode's picture
 * alone in a gallery menu. The section sorts the contexts, hands them to the inherited card list
 * under their episode keys, and can later refresh one card by its key. A card passes its reward
 * view on to its own EpisodeRewardWidget, which switches between progress bar, claim button and
 * gallery sign. The Build methods fill the private fields through out parameters, so a widget must
 * be built before it is refreshed.
 */
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views.Pve;
using Client.Ui.Views.Pve.EpisodeReward;
using Client.Ui.Views.Pve.Episodes;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Episodes;

[Original("Prefabs/Pve/EpisodesSection")]
public sealed class EpisodesSectionWidget : CardsSectionWidget<EpisodeCardWidget, EpisodeCardWidget.Context>, IExample
{
    /// <summary>
    /// The order decides only the place in the list. RefreshEpisode finds a card by its episode
    /// key, so two episodes must not share one.
    /// </summary>
    public void Prepare(Context context) => PrepareCards(context.episodes.OrderBy(card => card.episodeView.order), card => card.episodeView.episodeKey);

    /// <summary>
    /// Works only after Prepare, for a key that was given there. The card keeps its place, even
    /// when the new context has another order.
    /// </summary>
    public void RefreshEpisode(EpisodeCardWidget.Context context) => cards[context.episodeView.episodeKey].Refresh(context);

    public void ShowExample() => Prepare(PveExamples.episodes);

    protected override Node Build() => Box(CardList(columns: 3)).Fill();

    public sealed record Context(EpisodeCardWidget.Context[] episodes) : PveRootMenu.ISectionContext
    {
        public SectionMode sectionMode => SectionMode.Episodes;
    }
}

public sealed class EpisodeCardWidget : CardWidget<EpisodeCardWidget.Context>
{
    /// <summary>
    /// Both the bottom inset of the picture and the height of the caption row, so that the two meet
    /// without a gap or an overlap.
    /// </summary>
    private const float CaptionHeight = 124;

    private UiInputClickRegistrator _clickRegistrator;
    private Surface _surface;
    private EpisodeBackgroundWidget _cover;
    private Text _name;
    private TextLocalization _levelsRange;
    private SceneObject _lockedStateRoot;
    private Text _lockedReason;
    private EpisodeRewardWidget _episodeRewardWidget;
    private UntitledToolTipSetup _lockedBaseToolTipSetup;
    private UntitledToolTipSetup _lockedByEpisodeToolTipSetup;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public EpisodeRewardWidget episodeRewardWidget => _episodeRewardWidget;

    /// <summary>Its text takes the number of the club that must be open.</summary>
    public UntitledToolTipSetup lockedBaseToolTipSetup => _lockedBaseToolTipSetup;

    /// <summary>Its text takes the number of the episode that must be finished.</summary>
    public UntitledToolTipSetup lockedByEpisodeToolTipSetup => _lockedByEpisodeToolTipSetup;

    /// <summary>
    /// Needs a reward view for a closed card too, because the reward widget is refreshed even while
    /// it is switched off.
    /// </summary>
    public override void Refresh(Context context)
    {
        var episode = context.episodeView;
        // An unlocked episode that is empty counts as closed: it gets the lock, and with both
        // unlock flags true its reason is the "coming soon" text.
        var isOpen = episode is { unlocked: true, empty: false };
        _cover.Refresh(new EpisodeBackgroundWidget.Context(isOpen, episode.background, episode.character, episode.gradient));
        _name.text = episode.localizedName;
        // Level indexes start at 0 and players count from 1, so a range of 10 to 19 reads 11 to
        // 20.
        _levelsRange.Format(episode.levelIndexRange.min + 1, episode.levelIndexRange.max + 1);
        _levelsRange.sceneObject.SetActive(isOpen);
        _lockedStateRoot.SetActive(!isOpen);
        _lockedReason.sceneObject.SetActive(!isOpen);
        // The club is checked first, so an episode held back by both conditions names only the
        // club; an unlockRating of 4 reads as club 5. A null unlock view matches neither pattern
        // and ends in the last case. An open card gets a text as well, but its label is off.
        _lockedReason.text = context.episodeUnlockView switch
        {
            { unlockedByRating: false } => Texts.Get("PveLockedByClub", $"{episode.unlockClub}"),
            { unlockedByEpisodesProgress: false } => Texts.Get("PveLockedByEpisode", episode.order),
            _ => Texts.Get("PveComingSoon")
        };
        _episodeRewardWidget.sceneObject.SetActive(isOpen);
        _episodeRewardWidget.Refresh(context.episodeRewardView);
        _surface.Change(isOpen ? new Paper(Corner.Card) : new Panel(), isPaper: isOpen);
    }

    protected override Node Build() => Clickable(Box(
            Box(Box(
                    New(static () => new EpisodeBackgroundWidget(250, .42f), out _cover).Fill(),
                    Veil(.55f).Add(Icon("lock", 96).At(Anchor.Center)).As(out _lockedStateRoot))
                .Fill(0, 0, 0, CaptionHeight)).Fill().Rounded(Corner.Card),
            Row(
                    Column(
                        Text("", Heading).As(out _name), Pattern("PveLevelsRange", Body, out _levelsRange),
                        Text("", Body).As(out _lockedReason)).Stretch().Width(0).Flex(),
                    New(out _episodeRewardWidget))
                .Padding(Space.Cards, 0).Spacing(Space.Snug).Anchor(0, 0, 1, 0).Pivot(.5f, 0).Height(CaptionHeight)))
        .Style(Paper).Size(596, 388).As(out _surface).As(out _clickRegistrator)
        .WithToolTip(Direction.Up, "PveLockedByClubToolTip", out _lockedBaseToolTipSetup)
        .WithToolTip(Direction.Up, "PveLockedByEpisodeToolTip", out _lockedByEpisodeToolTipSetup);

    public sealed record Context(EpisodeView episodeView, EpisodeRewardView episodeRewardView, EpisodeUnlockView episodeUnlockView);
}

/// <summary>
/// The bar, the claim button and the gallery sign share one place under the reward's card, so
/// Refresh has to keep them from showing together.
/// </summary>
public sealed class EpisodeRewardWidget : KelvoBehavior
{
    private UiInputClickRegistrator _progressClickRegistrator;
    private UiInputClickRegistrator _collectClickRegistrator;
    private UntitledToolTipSetup _progressToolTipSetup;
    private ProgressBarWidget _progressBar;
    private Text _progressValue;
    private SceneObject _collectedRoot;
    private RewardGoodMiniCardWidget _rewardGoodMiniCardWidget;

    public IClickRegistrator progressClickRegistrator => _progressClickRegistrator;
    public IClickRegistrator collectClickRegistrator => _collectClickRegistrator;
    public UntitledToolTipSetup progressToolTipSetup => _progressToolTipSetup;

    /// <summary>
    /// Reads the good without a null check, so the view must exist. The points are written to the
    /// bar even while it is hidden.
    /// </summary>
    public void Refresh(EpisodeRewardView view)
    {
        _rewardGoodMiniCardWidget.Fill(view.good, view.readyToCollect, view.collected);
        _collectedRoot.SetActive(view.collected);
        // An unlocked reward at 30 of 50 points shows the bar; readyToCollect puts the button in
        // its place; collected leaves the gallery sign. A locked, uncollected reward shows none of
        // them. The button doesn't look at collected, so the view must not set both flags.
        _collectClickRegistrator.sceneObject.SetActive(view is { unlocked: true, readyToCollect: true });
        _progressClickRegistrator.sceneObject.SetActive(view is { unlocked: true, readyToCollect: false, collected: false });
        _progressBar.SetProgress(view.currentPoints, view.targetPoints, _progressValue);
    }

    protected override Node Build() => Stack(
            New(static () => new RewardGoodMiniCardWidget(.7f), out _rewardGoodMiniCardWidget).At(Anchor.Bottom, 0, 68),
            Clickable(BarWithCount(Palette.fern, out _progressBar, out _progressValue)).With<TouchArea>().Size(170, 54)
                .As(out _progressClickRegistrator).WithToolTip(Direction.Down, "PveEpisodeRewardToolTip", out _progressToolTipSetup),
            SmallButton(Receive, "RewardClaim").Width(170).As(out _collectClickRegistrator),
            Row(Sign("search", 26), Text("PveGallery", Strong)).Spacing(Space.Small).As(out _collectedRoot))
        .Size(170, 54);
}

/// <summary>A finished episode's picture, with nothing in front of it.</summary>
[Original("Prefabs/Menus/PveEpisodeGalleryMenu")]
public sealed class PveEpisodeGalleryMenu : BaseMenu, IMenu<EpisodeView>
{
    private EpisodeBackgroundWidget _episodeBackground;

    public void Prepare(EpisodeView episodeView) => _episodeBackground.Refresh(episodeView);

    public override void ShowExample()
    {
        Prepare(PveExamples.Episode(1));
        base.ShowExample();
    }

    protected override Node Build() => Screen(Landscape(New(static () => new EpisodeBackgroundWidget(620), out _episodeBackground)));
}
