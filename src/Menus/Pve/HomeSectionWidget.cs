/*
 * Draws the home section: the landscape of the current episode, a card with its name and the way
 * to play on, and three event previews at the left. RefreshWithEventPreviews takes a Context and
 * fills all of it, while Refresh takes a State alone and leaves the previews as they are. The
 * record type of the State picks the block that the card shows: play button, bonus level or the
 * message that no levels are left. EpisodeMatchPlayButtonWidget draws the first of these from the
 * episode and its level. Clicks are not handled here; the registrators are handed out through
 * properties.
 */
using Art.Theme;
using Client.Ui.Pve.Events;
using Client.Ui.Pve.Pitfall;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Pve;
using Client.Ui.Views.Pve.Episodes;
using Client.Ui.Views.Pve.EpisodesProgress;
using Common.DataTypes.Pve;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using Ui.Templates;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;
using ButtonFace = Ui.Templates.ButtonFace;
using PitfallState = Client.Ui.Views.Pve.Events.Pitfall.IState;

namespace Client.Ui.Pve;

/// <summary>The current episode with what is to be played next, and the events beside it.</summary>
public sealed class HomeSectionWidget : KelvoBehavior
{
    /// <summary>In seconds after a match: the likes fly first, then the boat's bar moves, then the race's card.</summary>
    public const float RewardEffectsDelay = .4f;
    public const float RewardsSecondStageDelay = 1.4f;
    public const float EventRewardsPreviewUpdateDelay = .5f;

    private const float CardWidth = 480;

    private EpisodeBackgroundWidget _episodeBackgroundWidget;
    private TextLocalization _episodeOrderNumber;
    private Text _episodeName;
    private EpisodeMatchPlayButtonWidget _episodeMatchPlayButtonWidget;
    private UiInputClickRegistrator _bonusLevelPlayClickRegistrator;
    private SceneObject _bonusLevelStateGo;
    private SceneObject _noMoreLevelsStateGo;
    /// <summary>
    /// An empty box in the middle of the section, which draws nothing and serves only as a
    /// position.
    /// </summary>
    private RectTransform _rewardEffectsStartPosition;
    private RewardLinePreviewContainerWidget _likesPreview;
    private RewardLinePreviewContainerWidget _treasurePreview;
    private PitfallPreviewWidget _pitfallPreview;

    public EpisodeMatchPlayButtonWidget episodeMatchPlayButtonWidget => _episodeMatchPlayButtonWidget;
    public IClickRegistrator bonusLevelPlayClickRegistrator => _bonusLevelPlayClickRegistrator;
    public Transform rewardEffectsStartPosition => _rewardEffectsStartPosition;
    public RewardLinePreviewContainerWidget likesPreview => _likesPreview;
    public RewardLinePreviewContainerWidget treasurePreview => _treasurePreview;
    public PitfallPreviewWidget pitfallPreview => _pitfallPreview;

    public void RefreshWithEventPreviews(Context context)
    {
        Refresh(context.state);
        _likesPreview.Fill(context.likes);
        _treasurePreview.Fill(context.treasure);
        _pitfallPreview.Fill(context.pitfallView, context.pitfallBadgesCount);
    }

    /// <summary>
    /// The three blocks are switched separately from the same state, so exactly one is on for each
    /// of the records below. A further State record would show none of them until it gets a line
    /// here.
    /// </summary>
    public void Refresh(State state)
    {
        _episodeBackgroundWidget.Refresh(state.episodeView);
        // The order counts from zero: order 1 is shown as episode 2.
        _episodeOrderNumber.Format(state.episodeView.order + 1);
        _episodeName.text = state.episodeView.localizedName;
        _bonusLevelStateGo.SetActive(state is BonusLevelState);
        _noMoreLevelsStateGo.SetActive(state is NoMoreLevelsState);
        _episodeMatchPlayButtonWidget.sceneObject.SetActive(state is EpisodeState);
        // Only this state carries a level, so in the others the hidden button keeps its old
        // contents. The cast throws if the current level is of another kind than EpisodeLevelView.
        if (state is EpisodeState { episodesProgressView: var progress })
            _episodeMatchPlayButtonWidget.Refresh(progress.currentEpisodeView, (EpisodeLevelView)progress.currentEpisodeLevelView);
    }

    /// <summary>
    /// All blocks of the card are built together and start without a choice between them, so
    /// Refresh has to run before the section is seen.
    /// </summary>
    protected override Node Build() => Box(
        Landscape(New(static () => new EpisodeBackgroundWidget(700), out _episodeBackgroundWidget)),
        WithinMargins(
            Column(New(out _likesPreview), New(out _treasurePreview), New(out _pitfallPreview)).Spacing(Space.Cards).At(Anchor.TopLeft, 0, -TabsRoom - Space.Snug),
            Box().At(Anchor.Center).As(out _rewardEffectsStartPosition),
            Column(
                    Pattern("PveEpisodeNumber", Body, out _episodeOrderNumber),
                    Text("", Title).As(out _episodeName),
                    New(out _episodeMatchPlayButtonWidget),
                    Column(Text("PveBonusLevelHint", Body), BigButton(Start, "PveBonusLevel").As(out _bonusLevelPlayClickRegistrator))
                        .Stretch().Spacing(Space.Cards).As(out _bonusLevelStateGo),
                    Text("PveNoMoreLevels", Message).As(out _noMoreLevelsStateGo))
                .Stretch().Spacing(Space.Small).Padding(Space.Padding).On(new Paper(Corner.LargeCard), true).At(Anchor.BottomRight).Width(CardWidth).Fit(false)));

    /// <summary>
    /// Every state brings an episode, because Refresh draws background, number and name before it
    /// looks at the kind of state.
    /// </summary>
    public abstract record State(EpisodeView episodeView);

    /// <summary>
    /// Takes the episode out of the progress view on construction, so callers cannot pass two that
    /// disagree; a null progress view throws right there.
    /// </summary>
    public sealed record EpisodeState(EpisodesProgressView episodesProgressView) : State(episodesProgressView.currentEpisodeView);

    public sealed record BonusLevelState(EpisodeView episodeView) : State(episodeView);

    public sealed record NoMoreLevelsState(EpisodeView episodeView) : State(episodeView);

    public sealed record Context(
        State state, RewardLinePreviewContainerWidget.Context likes,
        RewardLinePreviewContainerWidget.Context treasure, PitfallState pitfallView, BadgesCount pitfallBadgesCount)
        : PveRootMenu.ISectionContext
    {
        public SectionMode sectionMode => SectionMode.Home;
    }
}

public sealed class EpisodeMatchPlayButtonWidget : KelvoBehavior
{
    private UiInputClickRegistrator _playClickRegistrator;
    private ButtonFace _face;
    private Text _levelNumber;
    private ProgressBarWidget _levelsBar;
    private Text _levelsText;
    private SceneObject _levelsGo;
    private SceneObject _hardLabel;
    private SceneObject _veryHardLabel;
    private SceneObject _episodeLockedGo;
    private TextLocalization _lockedByClubRatingText;
    private SceneObject _tutorialHand;

    public IClickRegistrator playClickRegistrator => _playClickRegistrator;

    /// <summary>
    /// Level and episode must belong together, since the count comes from the one and the position
    /// from the other.
    /// </summary>
    public void Refresh(EpisodeView episode, EpisodeLevelView level)
    {
        // Both ends of the range are included: 15 to 29 gives 15 levels, hence the added one.
        var levels = episode.levelIndexRange.max - episode.levelIndexRange.min + 1;
        _levelNumber.text = Texts.Get("PveLevelNumber", level.totalLevelIndex + 1);
        // The zero-based index equals the number of levels before this one, so index 6 stands for
        // 6 of 15 and the bar is never full while a level is still to be played.
        _levelsBar.SetProgress(level.episodeLevelIndex, levels, _levelsText);
        _levelsGo.SetActive(episode.unlocked);
        _hardLabel.SetActive(episode.unlocked && level.difficulty == LevelDifficulty.Hard);
        _veryHardLabel.SetActive(episode.unlocked && level.difficulty == LevelDifficulty.VeryHard);
        // The index runs over all episodes, so the hand points only at the very first level of the
        // game.
        _tutorialHand.SetActive(episode.unlocked && level.totalLevelIndex == 0);
        // One assignment serves both: the lock row appears exactly when the button's face is off.
        _episodeLockedGo.SetActive(_face.isOff = !episode.unlocked);
        // Filled even for an unlocked episode, where the row that holds it is hidden.
        _lockedByClubRatingText.Format(episode.unlockClub);
    }

    protected override Node Build() => Column(
            BarWithCount(Palette.fern, out _levelsBar, out _levelsText).As(out _levelsGo),
            ListRow(Icon("lock", 48), Pattern("PveLockedByClub", Strong, out _lockedByClubRatingText)).As(out _episodeLockedGo),
            BigButton(Start, "", Text("", CardNumber).As(out _levelNumber)).As(out _playClickRegistrator).As(out _face).Add(
                Ribbon(Palette.violet, "PveHard").As(out _hardLabel),
                Ribbon(Palette.cherry, "PveVeryHard").As(out _veryHardLabel),
                Drawing(new PointingHand(), 110, 110).At(Anchor.BottomRight, -Space.Row, -Space.Wide).With<Breathing>().As(out _tutorialHand)))
        .Stretch().Spacing(Space.Padding).Padding(0, Space.Small, 0, 0);
}
