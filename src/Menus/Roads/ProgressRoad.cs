using System.Collections;
using System.Numerics;
using Art.Theme;
using Common.CancellationToken;
using Common.Ui.Buttons;
using Orvex;
using Quarn;
using QuarnMobile.Ui.PooledScroll;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Roads;

/// <summary>Points that may fall again, and the most that there ever were: those unlock the stops.</summary>
public readonly record struct RoadProgress(int points, int best)
{
    public static implicit operator RoadProgress(int points) => new(points, points);
}

/// <summary>
/// A row of stops that scrolls, with a bar from the middle of one to the middle of the next. Let it reach the edges of the window;
/// the stops hang from its top, and the pointers to landmarks stand at its foot.
/// </summary>
/// <param name="pointsIcon">For the tag that shows the points at the end of the fill; without one there is no tag.</param>
/// <param name="lead">The room before the first stop.</param>
/// <param name="beginsAtFirstStop">The bar has no way to the first stop, which opens as soon as its points are there.</param>
public sealed class ProgressRoad(string pointsIcon, float lead = ProgressRoad.Lead, bool beginsAtFirstStop = false) : KelvoBehavior
{
    /// <summary>How far below the top of a stop the bar runs.</summary>
    public const float BarMiddle = 88;

    private const float Lead = 96;

    private readonly Dictionary<RoadSlot, WidgetPool<RoadSlot>> _pools = [];
    private ScrollView _scrollRect;
    private ContentRoot _contentRoot;
    private RectTransform _poolRoot;
    private RoadBar _bar;
    private UiInputClickRegistrator _skipClick;
    private ScrollContentActivator? _activator;
    private IReadOnlyList<IRoadStop> _stops = [];
    private IReadOnlyList<RoadLandmark> _landmarks = [];

    public NavigationToolTipWidget leftNavigationToolTip { get; private set; }
    public NavigationToolTipWidget rightNavigationToolTip { get; private set; }

    public ScrollView scrollRect => _scrollRect;
    public RoadScale scale { get; private set; }

    /// <summary>What the tag shows; less than the goal of a fill that was left.</summary>
    public int shownPoints { get; private set; }

    /// <summary>For stops of a kind of their own. Keep it: widgets stay in their pool from one fill to the next.</summary>
    public WidgetPool<T> CreatePool<T>(T prefab) where T : Component => new(_poolRoot, prefab, new ActivationWidgetPoolFactory());

    /// <param name="fill">Puts the reward on a copy of the template, each time the stop comes into view.</param>
    public RoadStop CreateStop<T>(T prefab, int level, int points, RewardLook look, Action<T> fill) where T : RoadSlot
    {
        if (!_pools.TryGetValue(prefab, out var pool))
            _pools.Add(prefab, pool = CreatePool<RoadSlot>(prefab));
        return new(pool, level, points, look, slot => fill((T)slot));
    }

    /// <summary>New stops, at least one; the fill and the scrolling stay where they are.</summary>
    /// <param name="landmarks">The more important first.</param>
    public void Fill(IReadOnlyList<IRoadStop> stops, IReadOnlyList<RoadLandmark>? landmarks = null)
    {
        (_stops, _landmarks) = (stops, landmarks ?? []);
        var left = lead - Space.Row;
        var start = beginsAtFirstStop ? lead + stops[0].width / 2 : Space.Wide;
        scale = new([.. stops.Select(stop => (stop.points, (left += Space.Row + stop.width) - stop.width / 2))], start);
        _bar.SetEnds(start, scale.length);
        _activator?.Dispose();
        _activator = new(_scrollRect, _contentRoot, null, _scrollRect.content!, stops);
        RefreshPointers(default);
    }

    public void SetProgress(RoadProgress progress) => ShowBar(scale.PlaceOf(progress.points), scale.PlaceOf(progress.best), progress.points);

    public void CenterOnPoints(int points) => CenterOn(scale.PlaceOf(points));

    public void CenterOnStop(int index) => CenterOn(scale.MiddleOf(index));

    /// <summary>Until it is disposed, the road can't be scrolled or clicked: a click skips the show.</summary>
    public Pace StartShow(ICancellationToken backToken) => Pace.Start(_skipClick, backToken);

    /// <summary>As <see cref="Move"/>, but whoever leaves finds the fill at its end.</summary>
    public IEnumerator Advance(RoadProgress from, RoadProgress to, float seconds, Pace pace)
    {
        yield return Move(from, to, seconds, pace, MathF.Floor);
        if (pace.isLeft)
            SetProgress(to);
    }

    /// <summary>Moves the fill, follows it, and unlocks the stops that it passes beyond the old best. Ends when they have turned.</summary>
    /// <param name="seconds">For the way from one stop to the next or more; a shorter way takes less.</param>
    /// <param name="round">Makes whole points of those on the way.</param>
    /// <param name="onUnlocked">Gets the index of each stop that is unlocked.</param>
    public IEnumerator Move(RoadProgress from, RoadProgress to, float seconds, Pace pace, Func<float, float> round, Action<int>? onUnlocked = null)
    {
        var isGain = from.points < to.points;
        var (start, end) = (scale.PlaceOf(isGain ? from.points : from.best), scale.PlaceOf(to.best > from.best ? to.best : to.points));
        var (fill, oldBest, best) = (scale.PlaceOf(to.points), scale.PlaceOf(from.best), scale.PlaceOf(to.best));
        var (next, reached) = (CountStops(from.best), CountStops(to.best));
        _bar.ShowMoveEffects(true);
        yield return pace.Play(seconds * Math.Clamp((end - start) / scale.pitch, 0, 1), value =>
        {
            var isDone = value >= 1;
            var front = isDone ? end : float.Lerp(start, end, value);
            var points = isGain && !isDone ? Math.Clamp((int)round(scale.PointsAt(front)), from.points, to.points) : to.points;
            ShowBar(isGain ? Math.Min(front, fill) : fill, Math.Min(Math.Max(front, oldBest), best), points);
            CenterOn(front);
            for (; next < reached && front >= scale.MiddleOf(next); next++)
            {
                _stops[next].Unlock(pace);
                onUnlocked?.Invoke(next);
            }
        });
        _bar.ShowMoveEffects(false);
        while (_stops.Any(static stop => stop.isUnlocking))
            yield return null;
    }

    /// <summary>Brings a stop to the middle, unless its middle can be seen already.</summary>
    public IEnumerator ScrollTo(int index, Pace pace, float delay = 0, float seconds = 1)
    {
        if (IsSeen(index))
            yield break;
        yield return pace.Wait(delay);
        yield return ScrollToPlace(scale.MiddleOf(index), pace, seconds);
    }

    public IEnumerator ScrollToPlace(float place, Pace pace, float seconds = 1)
    {
        var start = _scrollRect.horizontalNormalizedPosition;
        var end = _scrollRect.TransformLocalPositionToScrollValue(new(place, 0)).X;
        _scrollRect.velocity = default;
        return pace.Play(seconds, value => _scrollRect.horizontalNormalizedPosition = float.Lerp(start, end, value), Ease.Out);
    }

    public bool IsSeen(int index) => Side(index) == 0;

    /// <summary>Gives the stops in view their widgets now, not at the end of the frame.</summary>
    public void ForceRebuildLayout() => _activator?.ForceRebuild();

    protected override void OnEnabled() => _scrollRect.onValueChanged += RefreshPointers;

    protected override void OnDisabled() => _scrollRect.onValueChanged -= RefreshPointers;

    protected override Node Build()
    {
        var content = Stack(
            New(() => new RoadBar(pointsIcon), out _bar).At(Anchor.TopLeft, 0, RoadBar.Height / 2 - BarMiddle),
            Row().Padding(lead, 0, Lead, 0).Spacing(Space.Row).Align(Anchor.TopLeft).As(out _contentRoot)).Stretch();
        var root = Box(
            Scroll(RectAxis.Horizontal, content, out _scrollRect).Add(Box().Fill().As(out _poolRoot)).Fill(),
            New(() => new NavigationToolTipWidget(true), out var left).At(Anchor.BottomLeft, Space.Margin, Space.Cards).Active(false),
            New(() => new NavigationToolTipWidget(false), out var right).At(Anchor.BottomRight, -Space.Margin, Space.Cards).Active(false),
            ClickArea().Name("Skip").Active(false).As(out _skipClick));
        (leftNavigationToolTip, rightNavigationToolTip) = (left, right);
        return root;
    }

    private int CountStops(int points) => _stops.Count(stop => stop.points <= points);

    private void ShowBar(float place, float bestPlace, int points) => _bar.SetFilling(place, bestPlace, shownPoints = points);

    private void CenterOn(float place)
    {
        _scrollRect.velocity = default;
        _scrollRect.SetScrollToPosition(new(place, 0));
        RefreshPointers(default);
    }

    /// <summary>Below 0 where the middle of the stop lies left of the window, above 0 right of it.</summary>
    private int Side(int index)
    {
        var middle = scale.MiddleOf(index) + _scrollRect.content!.anchoredPosition.X;
        return middle <= 0 ? -1 : middle >= _scrollRect.viewport.size.X ? 1 : 0;
    }

    private void RefreshPointers(Vector2 position)
    {
        leftNavigationToolTip.Fill(FirstLandmark(-1));
        rightNavigationToolTip.Fill(FirstLandmark(1));
    }

    private RoadLandmark? FirstLandmark(int side)
    {
        for (var i = 0; i < _landmarks.Count; i++)
            if (Side(_landmarks[i].index) == side)
                return _landmarks[i];
        return null;
    }
}
