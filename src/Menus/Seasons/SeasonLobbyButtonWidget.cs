using System.Collections;
using Art.Theme;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Seasons;
using Common.CancellationToken;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using Ui.Templates;
using static Client.Ui.MainMenu.LobbyParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>The lobby's poster of the season: locked, announced, or running.</summary>
[Original("Prefabs/Widgets/SeasonLobbyButtonWidget")]
public sealed class SeasonLobbyButtonWidget : KelvoBehavior, IExample
{
    private const float TurnSeconds = .8f;
    private const float EdgeOn = .3f;
    private static readonly Curve _turn = new((0, 1), (EdgeOn, 0), (.65f, 1.1f), (1, 1));

    private UiInputClickRegistrator _clickRegistrator;
    private Node _card;
    private SceneObject _activeRootGo;
    private SceneObject _inactiveRootGo;
    private Surface _background;
    private Image _emblem;
    private Text _titleText;
    private TextLocalization _seasonNumberText;
    private Text _nextStageProgressText;
    private Text _nextStageIndexText;
    private SceneObject _claimContentGo;
    private SceneObject _progressContentGo;
    private ProgressBarWidget _progressBarWidget;
    private SceneObject _comingSoonTextGo;
    private SceneObject _lockedGo;
    private CounterBadgeWidget _counterBadgeWidget;
    private ParticleSystem _sparks;
    private UntitledToolTipSetup _comingSoonToolTipSetup;
    private ActiveContext? _nextActiveContext;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public UntitledToolTipSetup comingSoonToolTipSetup => _comingSoonToolTipSetup;

    public void SetImmediately(IContext context)
    {
        _activeRootGo.SetActive(context is ActiveContext);
        _inactiveRootGo.SetActive(context is not ActiveContext);
        _comingSoonTextGo.SetActive(context is ComingSoonContext);
        _lockedGo.SetActive(context is LockedByTotalClubPointsContext);
        if (context is ActiveContext active)
            SetActiveContext(active);
    }

    /// <summary>Turns the poster over to a new season. It runs in the caller's process, so it also ends while the lobby is covered.</summary>
    /// <param name="cancellationToken">Puts the new poster there at once.</param>
    public IEnumerator ChangeContext(ActiveContext activeContext, ICancellationToken cancellationToken)
    {
        if (_nextActiveContext != null)
            throw new Exception("Change season button context process is already running");
        _nextActiveContext = activeContext;
        var isOver = false;
        yield return new Pace(new CancellationToken(), cancellationToken).Play(TurnSeconds, time =>
        {
            _card.rect.localScale = new(_turn.Evaluate(time), 1, 1);
            if (isOver || time < EdgeOn)
                return;
            isOver = true;
            SetNextActiveContext();
            _sparks.Play();
        }, Ease.Linear);
        _card.Scale(1);
        SetNextActiveContext();
        _nextActiveContext = null;
    }

    public void ShowExample() => SetImmediately(new ActiveContext(SeasonExamples.heading, default, SeasonExamples.progress));

    protected override Node Build() => Clickable(Box(
            Box(
                Poster(Palette.season,
                        Box().At(Anchor.TopRight, -Space.Row, -Space.Row).Size(132, 132).As(out _emblem),
                        Pattern("SeasonNumber", Small, out _seasonNumberText),
                        Text("", PosterHeading).As(out _titleText),
                        Tag(Palette.fern, Text("RewardClaim", SmallNumber)).Height(36).Flex().Style(Ready).As(out _claimContentGo),
                        Row(ProgressBar(Palette.honey, 16, out _progressBarWidget).Flex(), Text("", SmallNumber).As(out _nextStageProgressText),
                            Ball(StageNumberWidget.color, 44, out _nextStageIndexText)).Spacing(Space.Small).Height(36).Flex().As(out _progressContentGo),
                        New(out _counterBadgeWidget))
                    .Spacing(Space.Tiny).Fill().As(out _background).As(out _activeRootGo),
                Poster(Palette.lift,
                        Stack(Icon("season card", 132), Padlock().As(out _lockedGo)).At(Anchor.TopRight, -Space.Cards, -Space.Cards),
                        Text("SeasonComingSoon", Small).As(out _comingSoonTextGo),
                        Text("LockedSeasonsTitle", PosterHeading))
                    .Spacing(Space.Tiny).Fill().As(out _inactiveRootGo)).Fill().As(out _card),
            Sparks(Palette.honey, out _sparks).At(Anchor.Center)))
        .Size(PosterWidth, PosterHeight).As(out _clickRegistrator).WithToolTip(Direction.Right, "SeasonComingSoonToolTip", out _comingSoonToolTipSetup);

    private void SetNextActiveContext() => SetImmediately(_nextActiveContext ?? throw new Exception("next active context is null!"));

    private void SetActiveContext(ActiveContext context)
    {
        var (heading, progress) = (context.heading, context.nextStageProgress);
        var hasRewards = context.uncollectedRewardBadgesCount.primaryNotificationsCount > 0;
        (_background.picture, _emblem.sprite, _titleText.text) = (new Poster(heading.look.poster), heading.look.emblem, heading.localizedTitle);
        _seasonNumberText.Format(heading.seasonNumber);
        _counterBadgeWidget.SetBadge(context.uncollectedRewardBadgesCount);
        _claimContentGo.SetActive(hasRewards);
        _progressContentGo.SetActive(!hasRewards);
        _nextStageIndexText.text = $"{progress.stageIndex}";
        _progressBarWidget.SetProgress(progress.currentTokens, progress.maxTokens, _nextStageProgressText);
    }

    public interface IContext;

    public sealed record ActiveContext(SeasonHeading heading, BadgesCount uncollectedRewardBadgesCount, SeasonStageProgress nextStageProgress) : IContext;

    public sealed record LockedByTotalClubPointsContext : IContext;

    public sealed record ComingSoonContext : IContext;
}
