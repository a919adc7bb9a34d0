/*
 * Shows how far a match has moved the missions, on single cards and in a paged list of them. A
 * card is first filled with the goal before the match and the delta, then plays its bar up to the
 * result; _isPlaying keeps a second run from starting meanwhile. The list cuts its missions into
 * pages and reuses the same few cards for each. Only the first page is filled at its old progress,
 * ready to be animated, while turning pages shows the results at once.
 */
using System.Collections;
using Art.Theme;
using Client.Ui.Roads;
using Client.Ui.Views.Seasons;
using Common.CancellationToken;
using Common.Core.Common.Ui.Utilities;
using Common.Helpers;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.MathHelpers;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>A mission whose bar runs from its old progress to its new one. One that gets there turns to paper.</summary>
public sealed class MissionNotificationCardWidget(float width) : KelvoBehavior
{
    public const float Height = 168;
    private const float FillSeconds = .7f;

    private Surface _ground;
    private SceneObject _completedGo;
    private Image _icon;
    private Text _descriptionText;
    private Text _tokensText;
    private ProgressBarCounterAnimationWidget _progressBarCounterAnimationWidget;
    private ParticleSystem _completeVfx;
    private IGoal _targetGoal;
    private bool _isPlaying;

    /// <param name="fillToTarget">Shows the end at once.</param>
    public void Fill(Context context, bool fillToTarget)
    {
        // The goal after the match. It is kept because FillProcess asks it at the end whether the
        // mission is completed.
        _targetGoal = context.goal.ApplyDelta(context.delta);
        var (target, max) = Goals.Read(_targetGoal);
        // A goal that goes from 3 to 7 of 10 is filled as (3, 7, 10), or as (7, 7, 10) when the
        // end is wanted at once.
        _progressBarCounterAnimationWidget.Fill(fillToTarget ? target : Goals.Read(context.goal).current, target, max);
        (_icon.sprite, _descriptionText.text, _tokensText.text) = (context.missionView.icon, context.missionView.localizedDescription, $"{context.missionView.tokens}");
        // A card that is still to be animated starts without the completed look, even if its goal
        // will be achieved; FillProcess adds it.
        SetCompleted(fillToTarget && _targetGoal.achieved);
    }

    /// <summary>A cancelled one jumps to its end.</summary>
    public IAsyncOperation PlayProgressFillAnimation(ICancellationToken cancellationToken, float animationSpeed) =>
        _isPlaying ? throw new Exception("Animation is already playing") : this.StartOperation(FillProcess(cancellationToken, animationSpeed));

    /// <summary>
    /// A run that is cut off by disabling the card would otherwise leave the flag up, and the next
    /// one would throw.
    /// </summary>
    protected override void OnDisabled() => _isPlaying = false;

    /// <summary>
    /// Arguments run from left to right, so the bar's counter is already in its field when the
    /// progress text beside it is hooked up to it.
    /// </summary>
    protected override Node Build() => Column(
            Row(Box().Size(68, 68).As(out _icon), Text("", Body with { line = 1.15f }).With<Text>(text => text.wraps = true).Width(0).Flex().As(out _descriptionText))
                .Spacing(Space.Row).Flex(1, 1),
            Row(ProgressBar(Palette.honey, 20, out ProgressBarWidget _).Flex().As(out _progressBarCounterAnimationWidget),
                Text("", SmallNumber).With<Text>(text => _progressBarCounterAnimationWidget.progressText = text),
                Amount("star", out _tokensText, RowNumber)).Spacing(Space.Row).Flex(),
            Check().At(Anchor.TopRight, Space.Snug, Space.Snug).As(out _completedGo),
            Sparks(Palette.honey, out _completeVfx).At(Anchor.Center))
        .Style(Lifted).Padding(Space.Cards, Space.Row).Spacing(Space.Small).Size(width, Height).As(out _ground);

    private IEnumerator FillProcess(ICancellationToken cancellationToken, float speed)
    {
        _isPlaying = true;
        // Speed divides the time: at 2 the fill takes .35 seconds instead of .7. It has to be
        // above zero.
        yield return new Pace(cancellationToken, cancellationToken).Play(FillSeconds / speed, _progressBarCounterAnimationWidget.SetProgress);
        // A cancelled run can stop short of the end, so the bar is set to its final value in any
        // case.
        _progressBarCounterAnimationWidget.SetProgress(1);
        SetCompleted(_targetGoal.achieved);
        if (_targetGoal.achieved)
            _completeVfx.Play();
        _isPlaying = false;
    }

    private void SetCompleted(bool isCompleted)
    {
        _completedGo.SetActive(isCompleted);
        // The ground is replaced both ways, so a card used for another page loses the paper of a
        // completed mission.
        _ground.Change(isCompleted ? new Paper(Corner.Card) : new Panel(Palette.season.Lighter(4)), isPaper: isCompleted);
    }

    /// <param name="goal">As it was before the delta.</param>
    public sealed record Context(MissionView missionView, IGoal goal, IDelta delta);
}

/// <summary>What a match did for the missions, three at a time.</summary>
public sealed class MatchResultMissionsProgressWidget : KelvoBehavior
{
    public const float Width = 460;
    /// <summary>
    /// Also the number of cards that are built, so a page never has more missions than there are
    /// cards.
    /// </summary>
    private const int NotificationsPerPage = 3;

    private UiInputClickRegistrator _nextPageClickRegistrator;
    private UiInputClickRegistrator _prevPageClickRegistrator;
    private SceneObject _countsGo;
    private SceneObject _pagesGo;
    private Text _pagesText;
    private TextLocalization _completedCountText;
    private TextLocalization _progressedCountText;
    private MissionNotificationCardWidget[] _missionsWidgetsPool;
    private MissionNotificationCardWidget.Context[][] _pages;
    private int _currentPageIndex;

    public IClickRegistrator nextPageClickRegistrator => _nextPageClickRegistrator;
    public IClickRegistrator prevPageClickRegistrator => _prevPageClickRegistrator;

    /// <param name="missions">At least one.</param>
    public void Prepare(MissionNotificationCardWidget.Context[] missions)
    {
        // Seven missions make pages of 3, 3 and 1. An empty array would make no page, and
        // RefreshPage would fail on reading the first.
        _pages = [.. missions.Chunk(NotificationsPerPage)];
        // Counted by the state after the match. Whatever is not achieved counts as progressed: 5
        // missions with 2 achieved give 2 and 3.
        var completed = missions.Count(mission => mission.goal.ApplyDelta(mission.delta).achieved);
        _completedCountText.Format(completed);
        _progressedCountText.Format(missions.Length - completed);
        // With a single page there is nothing to sum up or to turn, so both rows go.
        _countsGo.SetActive(_pages.Length > 1);
        _pagesGo.SetActive(_pages.Length > 1);
        RefreshPage(0, fillToTargetProgress: false);
    }

    /// <summary>
    /// Needs a further page, as the index is used as it is. RefreshPage shows the button only when
    /// there is one; the same holds for going back.
    /// </summary>
    public void SetNextPage() => RefreshPage(_currentPageIndex + 1, fillToTargetProgress: true);

    public void SetPreviousPage() => RefreshPage(_currentPageIndex - 1, fillToTargetProgress: true);

    public IEnumerator PlayMissionsProgressFillAnimation(ICancellationToken cancellationToken, float animationInterval, float animationSpeed)
    {
        var fills = new List<IAsyncOperation>();
        // The pool can have more cards than the page has missions, and the surplus ones must not
        // play.
        foreach (var card in _missionsWidgetsPool.Take(_pages[_currentPageIndex].Length))
        {
            // Started one after another without waiting for the end, so the fills overlap when the
            // interval is shorter than a fill.
            fills.Add(card.PlayProgressFillAnimation(cancellationToken, animationSpeed));
            yield return Pace.calm.Wait(animationInterval);
        }

        // Finishes only when the slowest card has, so a caller can go on once the whole page
        // stands still.
        yield return fills.WaitAllFinishedProcesses();
    }

    protected override Node Build() => Column(
        Row(Pattern("MissionsCompletedCount", Small, out _completedCountText), Pattern("MissionsProgressedCount", Small, out _progressedCountText))
            .Spacing(Space.Cards).As(out _countsGo),
        Many(NotificationsPerPage, static _ => new MissionNotificationCardWidget(Width), out _missionsWidgetsPool),
        Row(PageButton("back", out _prevPageClickRegistrator), Text("", RowNumber).As(out _pagesText), PageButton("next", out _nextPageClickRegistrator))
            .Spacing(Space.Cards).As(out _pagesGo)).Spacing(Space.Row).Width(Width);

    private static Node PageButton(string sign, out UiInputClickRegistrator click) => Stack(RoundButton(OnDark, sign, 56).As(out click)).Size(56, 56);

    private void RefreshPage(int pageIndex, bool fillToTargetProgress)
    {
        var page = _pages[_currentPageIndex = pageIndex];
        _prevPageClickRegistrator.sceneObject.SetActive(pageIndex > 0);
        _nextPageClickRegistrator.sceneObject.SetActive(pageIndex < _pages.Length - 1);
        _pagesText.text = NumberHelpers.FormatFractionalNumber(pageIndex + 1, _pages.Length);
        foreach (var (index, card) in _missionsWidgetsPool.Index())
        {
            // a shorter last page keeps the room, or the buttons would slip from under the pointer
            card.sceneObject.SetActive(index < _pages[0].Length);
            // With 4 missions the second page shows one card and keeps two transparent ones that
            // still take up their room. With only 2 missions the third card is inactive and takes
            // none.
            card.GetOrAdd<CanvasGroup>().alpha = index < page.Length ? 1 : 0;
            if (index < page.Length)
                card.Fill(page[index], fillToTargetProgress);
        }
    }
}
