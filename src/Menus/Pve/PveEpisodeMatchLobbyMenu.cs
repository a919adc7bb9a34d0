/*
 * Shows the menu before a level and after a lost try: number and difficulty, goals or win streak,
 * boosters and the play button. Prepare sets what stays fixed while the menu is open, clears the
 * refusal message and ends in Refresh, which sets what may change and can be called again alone.
 * ShowValidationException puts the reason for a refused start under the boosters. MatchGoalWidget
 * draws one goal, and WinStreakBonusWidget the streak; the two share one panel, and Refresh shows
 * one or the other. The menu starts nothing itself but exposes click registrators.
 */
using Art.Icons;
using Art.Theme;
using Client.Ui.Pve.Boosters;
using Client.Ui.ToolTips;
using Client.Ui.Views.Pve.Boosters;
using Client.Ui.Views.Pve.Episodes;
using Client.Ui.Views.Pve.Goals;
using Client.Ui.Views.Pve.WinStreakBonus;
using Common.DataTypes.Pve;
using Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using Ui.Templates;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve;

/// <summary>Before a level, and after a lost try at it.</summary>
[Original("Prefabs/Menus/PveEpisodeMatchLobbyMenu")]
public sealed class PveEpisodeMatchLobbyMenu : BaseClosableMenu, IMenu<PveEpisodeMatchLobbyMenu.Context>
{
    private UiInputClickRegistrator _playClickRegistrator;
    private UiInputClickRegistrator _pitfallBannerClickRegistrator;
    private Surface _header;
    private Surface _levelBall;
    private Surface _panelBackground;
    /// <summary>
    /// The same node as the button's frame, kept as a node as well because its padding changes with
    /// the difficulty.
    /// </summary>
    private Node _buttonRoot;
    private Surface _buttonFrame;
    private Text _levelBallNumber;
    private Text _difficultySubtitle;
    private Text _title;
    private Text _goalsLabel;
    private SceneObject _goalsGo;
    private RectTransform _goalsRoot;
    /// <summary>
    /// Set by Build and used by Refresh as the pattern for as many goal widgets as are needed.
    /// </summary>
    private MatchGoalWidget _matchGoalWidgetPrefab;
    private WinStreakBonusWidget _winStreakBonusWidget;
    private Text _boostersTitle;
    /// <summary>
    /// Indexed by the numeric value of PveMetaBoosterType; Build fills places 0 to 2.
    /// </summary>
    private BoosterSelectWidget[] _boosterSelectWidgets;
    private Text _validationText;

    public IClickRegistrator playClickRegistrator => _playClickRegistrator;
    public IClickRegistrator pitfallBannerClickRegistrator => _pitfallBannerClickRegistrator;
    public WinStreakBonusWidget winStreakBonusWidget => _winStreakBonusWidget;

    /// <summary>
    /// Works only for types whose value is a place in the array; a new type with value 3 would
    /// throw until Build makes a fourth widget.
    /// </summary>
    public BoosterSelectWidget GetBoosterSelectWidget(PveMetaBoosterType type) => _boosterSelectWidgets[(int)type];

    /// <summary>
    /// Call it when the menu opens for a level, before any Refresh, because Refresh touches neither
    /// the number nor the colours nor the title.
    /// </summary>
    public void Prepare(Context context)
    {
        var (difficulty, number) = (context.levelDifficultyView, context.levelView.totalLevelIndex + 1);
        // Anything but Normal counts as hard, and gets rays, a subtitle and a framed button.
        var isHard = difficulty.levelDifficulty != LevelDifficulty.Normal;
        _header.picture = new PictureField((SKColor)difficulty.headerFrameFillColor, rays: isHard, Corner.Row);
        _levelBall.picture = new BallMark(Palette.Ball(number));
        _panelBackground.picture = new Ribbon((SKColor)difficulty.panelPlainColor, Corner.Hollow);
        // The frame lies behind the button and shows only where the padding lets it, so picture
        // and padding must change together. Its corner is widened by the same Space.Small as the
        // padding.
        _buttonFrame.picture = isHard ? new Ribbon((SKColor)difficulty.buttonFramePlainColor, Corner.Row + Space.Small) : null;
        _buttonRoot.Padding(isHard ? Space.Small : 0);
        _levelBallNumber.text = $"{number}";
        // The key is put together from the name of the enum value, so Hard reads PveHard; renaming
        // a value or adding one needs a matching text.
        _difficultySubtitle.text = Texts.Get($"Pve{difficulty.levelDifficulty}");
        _difficultySubtitle.sceneObject.SetActive(isHard);
        _title.text = context.failedGoalViews == null ? Texts.Get("PveLevelNumber", number) : Texts.Get("PveTryAgain");
        _goalsLabel.text = Texts.Get(context.failedGoalViews == null ? "PveGoals" : "PveGoalsReached");
        // Removes the refusal left from an earlier showing. Refresh does not do so, and thus a
        // message outlives updates while the menu is open.
        ShowValidationException(null);
        Refresh(context);
    }

    /// <summary>What may change while the menu is open.</summary>
    public void Refresh(Context context)
    {
        // Goals of a lost try come first, then those of a locked streak. If there are neither, the
        // result is null and the streak takes the panel. An empty array is not null: it hides the
        // streak and shows no goals.
        var goals = context.failedGoalViews ?? (context.winStreakBonusView as WinStreakBonusLockedView)?.matchGoalViews;
        _goalsGo.SetActive(goals != null);
        _winStreakBonusWidget.sceneObject.SetActive(goals == null);
        // The cast below relies on this test: without goals, the bonus view has to be a
        // WinStreakBonusView, or it throws.
        if (goals != null)
            _goalsRoot.ResizeGrid(_matchGoalWidgetPrefab, goals.Length, (widget, index) => widget.Prepare(goals[index]));
        else
            _winStreakBonusWidget.Refresh((WinStreakBonusView)context.winStreakBonusView);
        // Only the types in the dictionary are refreshed; a widget whose type is absent keeps what
        // it showed before.
        foreach (var (type, view) in context.boosterViews)
            GetBoosterSelectWidget(type).Refresh(view);
        // One booster that is not locked is enough for the usual title. For an empty dictionary
        // All is true, so the title then says locked.
        _boostersTitle.text = Texts.Get(context.boosterViews.Values.All(view => view is LockedBoosterView) ? "PveBoostersLocked" : "PveBoosters");
        _pitfallBannerClickRegistrator.sceneObject.SetActive(context.isPitfallReadyToStart);
    }

    public void ShowValidationException(ValidationException? exception)
    {
        // Null and exceptions without a text of their own both fall to the last arm, which hides
        // the message. A new kind of refusal therefore stays unseen until it is listed here.
        var key = exception switch
        {
            BoosterTimerMustBeChosenException => "PveRefusedBoosterIsFree",
            BoosterTimerExpiredException => "PveRefusedBoosterExpired",
            BoosterTicketsEmptyException => "PveRefusedBoosterEmpty",
            EnergyFreePeriodMustBeChosenException => "PveRefusedEnergyIsFree",
            EnergyFreePeriodNotActiveException => "PveRefusedEnergyExpired",
            EnergyTicketsEmptyException => "PveRefusedEnergyEmpty",
            _ => null
        };
        _validationText.sceneObject.SetActive(key != null);
        _validationText.text = key == null ? "" : Texts.Get(key);
    }

    /// <summary>
    /// The message has to follow Prepare, which would clear it again.
    /// </summary>
    public override void ShowExample()
    {
        Prepare(PveExamples.levelLobby);
        ShowValidationException(new EnergyFreePeriodNotActiveException());
        base.ShowExample();
    }

    protected override Node Build()
    {
        Original(out _matchGoalWidgetPrefab);
        // Goals and streak are stacked in the same panel and both built, so they would overlap if
        // Refresh did not switch one of them off.
        return DialogBeside(
            Field(Palette.azure, hasRays: false,
                    Ball(Palette.azure, 260, out _levelBallNumber).As(out _levelBall),
                    Text("", Title).As(out _difficultySubtitle),
                    PitfallBanner())
                .Spacing(Space.Cards).As(out _header),
            Text("", DialogTitle).As(out _title),
            Stack(
                    Row(Text("", Strong).Width(0).Flex().As(out _goalsLabel), Row().Spacing(Space.Padding).As(out _goalsRoot))
                        .Spacing(Space.Row).Fill(Space.Cards, 0, Space.Cards, 0).As(out _goalsGo),
                    New(out _winStreakBonusWidget).Fill())
                .On(new Ribbon(Palette.sand), true).Height(104).Flex().As(out _panelBackground),
            Column(
                    Text("", Strong).As(out _boostersTitle),
                    Row(Many(3, static index => new BoosterSelectWidget((PveMetaBoosterType)index), out _boosterSelectWidgets)).Spacing(Space.Row))
                .Stretch().Spacing(Space.Snug).Flex(),
            Text("", Body).With<Text>(text => text.color = Palette.cherry.ToColor()).Flex().As(out _validationText),
            Column(BigButton(Start, "PvePlay").As(out _playClickRegistrator)).Stretch().Flex().As(out _buttonFrame).As(out _buttonRoot));
    }

    /// <summary>
    /// Sits at the bottom of the header, and is shown only while the context says that the event is
    /// ready to start.
    /// </summary>
    private Node PitfallBanner() => Clickable(Row(
            Icon("stones", 84),
            Column(Text("PvePitfallTitle", PosterHeading), Text("PvePitfallBanner", Small)).Stretch().Width(0).Flex()))
        .On(new Poster(pitfallColor, .15f, .5f)).Padding(Space.Row, 0).Spacing(Space.Snug)
        .At(Anchor.Bottom, 0, Space.Row).Size(388, 116).As(out _pitfallBannerClickRegistrator);

    /// <param name="failedGoalViews">After a lost try: how far it got. They take the place of the streak.</param>
    public sealed record Context(
        EpisodeLevelView levelView,
        EpisodeLevelDifficultyView levelDifficultyView,
        WinStreakBonusViewBase winStreakBonusView,
        IReadOnlyDictionary<PveMetaBoosterType, BoosterView> boosterViews,
        bool isPitfallReadyToStart,
        MatchGoalView[]? failedGoalViews = null);
}

/// <summary>
/// Made by Refresh of the menu, one for each goal.
/// </summary>
public sealed class MatchGoalWidget : KelvoBehavior
{
    private Image _icon;
    private Text _value;

    public void Prepare(MatchGoalView view) => (_icon.sprite, _value.text) = (view.icon, view.valueText);

    protected override Node Build() => Row(Box().Size(64, 64).As(out _icon), Text("", CardNumber).As(out _value)).Spacing(Space.Snug);
}

public sealed class WinStreakBonusWidget : KelvoBehavior
{
    private UiInputClickRegistrator _clickRegistrator;
    private UntitledToolTipSetup _toolTipSetup;
    private TextLocalization _winStreakText;
    private ProgressBarWidget _winStreakProgressBarWidget;
    private Image _bonusCase;
    private Text _winStreakBonusHitsAmount;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public UntitledToolTipSetup toolTipSetup => _toolTipSetup;

    /// <summary>
    /// Expects a maxWinStreak above zero, as it is the divisor of the bar's filling.
    /// </summary>
    public void Refresh(WinStreakBonusView view)
    {
        _winStreakText.Format(view.winStreak, view.maxWinStreak);
        // Without the cast, whole-number division would give 0 for a streak of 2 out of 3 instead
        // of about .67.
        _winStreakProgressBarWidget.SetFilling((float)view.winStreak / view.maxWinStreak);
        _bonusCase.sprite = Icons.Sprite(view.winStreak == 0 ? "attempt" : "attempt won");
        _winStreakBonusHitsAmount.text = $"+{view.currentBonusHits}";
        // At a streak of zero the case has its other picture and the amount is hidden, so "+0" is
        // not seen for it.
        _winStreakBonusHitsAmount.sceneObject.SetActive(view.winStreak != 0);
    }

    protected override Node Build() => Clickable(Row(
            Column(Pattern("PveWinStreak", Strong, out _winStreakText), ProgressBar(Palette.fern, 20, out _winStreakProgressBarWidget))
                .Stretch().Spacing(Space.Small).Width(0).Flex(),
            Box().Size(68, 68).As(out _bonusCase),
            Text("", CardNumber).Style(Gain).As(out _winStreakBonusHitsAmount)))
        .With<TouchArea>().Padding(Space.Cards, 0).Spacing(Space.Row).As(out _clickRegistrator).WithToolTip(Direction.Down, "PveWinStreakToolTip", out _toolTipSetup);
}
