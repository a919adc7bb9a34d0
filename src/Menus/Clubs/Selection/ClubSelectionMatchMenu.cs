/*
 * Keeps a row of club and event entries and brings one of them to rest in the middle. The property
 * position, read from and written to the row's anchor, is the state that counts: RefreshFades
 * derives the look of the cards, the arrows and the hint from it. Prepare fills the row, jumps to
 * the target club and sets the hint. Arrows, wheel and settling go through ScrollBy to
 * ScrollProcess, which notes its goal in _scrollTarget so that later steps and changes of the list
 * can build on it.
 */
using System.Collections;
using System.Numerics;
using Common.Helpers;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.GuiElemetns;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.PooledScroll;

namespace Client.Ui.Clubs;

/// <summary>The row of clubs, which comes to rest with one of them in the middle. After the last stands one that is still to come.</summary>
public sealed partial class ClubSelectionMatchMenu : BaseMenu, IMenu<ClubSelectionMatchMenu.Context>
{
    private const float ScrollByButtonDuration = .3f;
    private const float ScrollToClubDuration = .5f;

    /// <summary>A row that coasts more slowly than this settles on the closest entry.</summary>
    private const float SettlingSpeed = 400;

    private SceneObject _block;
    private ScrollView _scrollRect;
    private ContentRoot _contentRoot;
    private RectTransform _widgetsAnchor;
    private MatchEntryCard _comingSoonClub;
    private UiInputClickRegistrator _leftClickRegistrator;
    private UiInputClickRegistrator _rightClickRegistrator;
    private MetaTutorialHintWidgetWithDelay _playMatchMotivationHint;
    private RectTransform _poolRoot;
    private ActivationSynchronizer _hintActivationSynchronizer;
    /// <summary>
    /// Without the card that is still to come, which stands at the index equal to Count; that is
    /// why scrolling is clamped to Count and not to Count - 1.
    /// </summary>
    private List<BaseMatchEntryWidgetProxy> _clubWidgets = [];
    private int _targetClubIndex;
    /// <summary>
    /// A count and not a flag, since a second scroll can start before the first has ended.
    /// </summary>
    private int _runningScrolls;
    /// <summary>
    /// Only means something while a scroll is running.
    /// </summary>
    private int _scrollTarget;
    private WidgetPool<MatchEntryContainerWidget>? _clubRootPool;
    private ScrollContentActivator? _scrollContentActivator;

    public IReadOnlyList<IMatchEntryWidget> clubWidgets => _clubWidgets;
    public IClickRegistrator leftClickRegistrator => _leftClickRegistrator;
    public IClickRegistrator rightClickRegistrator => _rightClickRegistrator;

    /// <summary>The entry in the middle, with the way to the next one as a fraction.</summary>
    private float position
    {
        // The row moves to the left as the position grows, hence the minus: an anchor at -1.5
        // steps is position 1.5, halfway between entries 1 and 2.
        get => -_widgetsAnchor.anchoredPosition.X / Step;
        set
        {
            // Otherwise the row would coast on from the place it has just been given.
            _scrollRect.velocity = default;
            _widgetsAnchor.anchoredPosition = new Vector2(-value * Step, 0);
        }
    }

    private int closestClubWidgetIndex => Math.Clamp((int)MathF.Round(position), 0, _clubWidgets.Count);

    /// <summary>The entry in the middle, or the one on its way there.</summary>
    private int middleClubWidgetIndex => _runningScrolls > 0 ? _scrollTarget : closestClubWidgetIndex;

    /// <summary>
    /// The target club has to be among the context's clubs; for a missing one IndexOfClub gives -1,
    /// which is no entry of the row.
    /// </summary>
    public void Prepare(Context context)
    {
        _block.SetActive(false);
        RefreshClubsList(context.clubs);
        _targetClubIndex = context.targetClubIndex;
        position = IndexOfClub(_targetClubIndex);
        // Filling the list has already set the fades, but for the old position and perhaps another
        // target.
        RefreshFades();
        HideTutorialHints();
        SetTutorialHint(context.tutorial);
    }

    public void RefreshClubsList(BaseMatchEntryContext[] contexts)
    {
        _clubRootPool ??= new WidgetPool<MatchEntryContainerWidget>(
            _poolRoot, engine.resources.Load<MatchEntryContainerWidget>(PrefabPaths.GetMatchEntryContainerWidgetFullPath())!, new ActivationWidgetPoolFactory());
        // The list is complete before it is handed on, so an unknown kind of context throws while
        // the old entries are still in place.
        FillClubsList([.. contexts.Select(BaseMatchEntryWidgetProxy (view) => view switch
        {
            ClubWidget.Context club => new ClubWidgetProxy(club, _clubRootPool),
            VipBrawlEventWidget.Context brawl => new VipBrawlEventWidgetProxy(brawl, _clubRootPool),
            _ => throw new ArgumentOutOfRangeException(nameof(view)),
        })]);
    }

    /// <summary>
    /// Null for a club that isn't in the row, since index -1 has no element.
    /// </summary>
    public IClubWidget? GetClubWidget(int clubIndex) => _clubWidgets.ElementAtOrDefault(IndexOfClub(clubIndex)) as IClubWidget;

    /// <summary>-1 without the event.</summary>
    public int GetVipBrawlEventWidgetIndex() => _clubWidgets.FindIndex(static entry => entry is IVipBrawlEventWidget);

    /// <summary>
    /// The new index is that in the finished row: moving entry 0 of A, B, C, D to 2 gives B, C, A,
    /// D. The work is done on a copy because FillClubsList still needs the old order to find the
    /// middle.
    /// </summary>
    public void ChangeClubPosition(int oldWidgetIndex, int newWidgetIndex)
    {
        if (oldWidgetIndex == newWidgetIndex)
            throw new Exception("Club position cant be change (from and to indexes must be different)");
        List<BaseMatchEntryWidgetProxy> entries = [.. _clubWidgets];
        entries.RemoveAt(oldWidgetIndex);
        entries.Insert(newWidgetIndex, _clubWidgets[oldWidgetIndex]);
        FillClubsList(entries);
    }

    public IAsyncOperation ScrollToClub(int clubIndex) => this.StartOperation(ScrollProcess(IndexOfClub(clubIndex), ScrollToClubDuration));

    public void ScrollToLeft() => ScrollBy(-1);

    public void ScrollToRight() => ScrollBy(1);

    /// <param name="distance">From the middle, in entries.</param>
    public void ScrollToEntry(float distance)
    {
        // At position 2.3, a distance of .9 means entry 3. The middle is subtracted because
        // ScrollBy adds it again, and during a scroll that is the goal and not the place passed
        // just now.
        if (_scrollRect.horizontal)
            ScrollBy((int)MathF.Round(position + distance) - middleClubWidgetIndex);
    }

    /// <summary>
    /// Only PlayMatchMotivation shows a hint; other kinds and null change nothing, so an earlier
    /// hint has to be hidden first, as Prepare does.
    /// </summary>
    public void SetTutorialHint(Context.ITutorial? tutorial)
    {
        if (tutorial is not Context.PlayMatchMotivation motivation)
            return;
        var club = (ClubWidgetProxy)GetClubWidget(_targetClubIndex)!;
        _playMatchMotivationHint.SetActivationDelay(motivation.hintShowDelaySeconds);
        _playMatchMotivationHint.SetSource(club.targetPlayMatchTutorialHelperHandRectTransformProvider);
        _playMatchMotivationHint.SetActive(true);
        _hintActivationSynchronizer.SyncActivation(club, _playMatchMotivationHint.sceneObject);
    }

    public void HideTutorialHints()
    {
        _playMatchMotivationHint.SetActive(false);
        _hintActivationSynchronizer.ResetSync();
    }

    public void BlockProcessing() => _block.SetActive(true);

    public void UnblockProcessing() => _block.SetActive(false);

    /// <summary>
    /// Stops dragging, the wheel and ScrollToEntry. ScrollToClub, ScrollToLeft and ScrollToRight
    /// don't look at this and still work.
    /// </summary>
    public void DisableScroll() => _scrollRect.horizontal = false;

    public void EnableScroll() => _scrollRect.horizontal = true;

    protected override void OnCreated() => _scrollRect.onValueChanged += _ => RefreshFades();

    /// <summary>
    /// A scroll cut off halfway never counts itself down, and a count left above 0 would hold the
    /// middle at its goal and keep the row from settling.
    /// </summary>
    protected override void OnDisabled() => _runningScrolls = 0;

    protected override void OnUpdate()
    {
        var isLeftAlone = _runningScrolls == 0 && !_scrollRect.isDragging && engine.pointer.pressed.Count == 0;
        // A step of 0 leads to the closest entry, so from 2.4 the row goes back to 2. The last
        // condition, more than one unit off, keeps a settled row from starting over each frame.
        if (isLeftAlone && MathF.Abs(_scrollRect.velocity.X) < SettlingSpeed && MathF.Abs(position - closestClubWidgetIndex) * Step > 1)
            ScrollBy(0);
    }

    /// <summary>
    /// The place in the row, which differs from the club's index as soon as an event stands before
    /// it.
    /// </summary>
    private int IndexOfClub(int clubIndex) => _clubWidgets.FindIndex(entry => entry is IClubWidget club && club.clubIndex == clubIndex);

    /// <summary>A club in the middle, or on its way there, isn't pushed aside when an event beside it comes or goes.</summary>
    private void FillClubsList(List<BaseMatchEntryWidgetProxy> proxies)
    {
        _scrollContentActivator?.Dispose();
        // Has to be read before the list is replaced, as it refers to the old entries.
        var middle = middleClubWidgetIndex;
        var club = _clubWidgets.ElementAtOrDefault(middle) as IClubWidget;
        _clubWidgets = proxies;
        if (club != null && IndexOfClub(club.clubIndex) is var index && index != middle)
        {
            // Shifts by whole entries and keeps the fraction: if an event comes in before club
            // entry 2 at position 2.3, the row goes to 3.3 and looks unmoved.
            position += index - middle;
            _scrollTarget = index;
        }
        _scrollContentActivator = new ScrollContentActivator(_scrollRect, _contentRoot, _scrollRect.rect, _widgetsAnchor, proxies);
        RefreshFades();
    }

    /// <summary>
    /// Counts from the goal of a running scroll, so two quick steps to the right from entry 2 lead
    /// to 4 and not to 3.
    /// </summary>
    private void ScrollBy(int entries) =>
        StartProcedure(ScrollProcess(Math.Clamp(middleClubWidgetIndex + entries, 0, _clubWidgets.Count), ScrollByButtonDuration));

    private IEnumerator ScrollProcess(int widgetIndex, float duration)
    {
        var way = widgetIndex - position;
        _scrollTarget = widgetIndex;
        _runningScrolls++;
        // Reads _scrollTarget anew each time, so a goal moved by FillClubsList or by a later
        // scroll is followed. From 1 to 3 the way is 2, and at half the share the row stands at 2.
        yield return new Tween(Ease.Out).Play(duration, share => position = _scrollTarget - way * (1 - share));
        _runningScrolls--;
    }

    private void RefreshFades()
    {
        // 1 with an entry exactly in the middle, .5 a quarter of the way to the next, and 0
        // halfway, so the arrows vanish while the row moves.
        var rest = 1 - MathF.Min(1, 2 * MathF.Abs(position - closestClubWidgetIndex));
        SetShown(_leftClickRegistrator, closestClubWidgetIndex > 0 ? rest : 0);
        SetShown(_rightClickRegistrator, closestClubWidgetIndex < _clubWidgets.Count ? rest : 0);
        for (var i = 0; i < _clubWidgets.Count; i++)
        {
            _clubWidgets[i].SetDistance(i - position);
            (_clubWidgets[i] as IClubWidget)?.SetFade(Fade(i));
        }
        // The last card has no proxy, so its shift and fade are set here. One entry to the right
        // of the middle it is moved out by 50.
        _comingSoonClub.rect.anchoredPosition = MatchEntryCard.GetShift(_clubWidgets.Count - position);
        _comingSoonClub.SetFade(Fade(_clubWidgets.Count));
        // beside the middle it would lie on an arrow
        _playMatchMotivationHint.GetOrAdd<CanvasGroup>().alpha = 1 - Fade(IndexOfClub(_targetClubIndex));

        float Fade(int index) => MathF.Min(1, MathF.Abs(position - index));

        static void SetShown(Component button, float share)
        {
            // Transparency alone doesn't stop clicks, so a button that can't be seen also stops
            // taking them.
            var group = button.GetOrAdd<CanvasGroup>();
            (group.alpha, group.blocksRaycasts) = (share, share > 0);
        }
    }

    public sealed class Context
    {
        public required BaseMatchEntryContext[] clubs;

        /// <summary>Of the club that stands in the middle at first, and that the hint points at.</summary>
        public int targetClubIndex;

        /// <summary>
        /// Null and the kinds without a hint come to the same here: nothing is pointed at.
        /// </summary>
        public ITutorial? tutorial;

        public interface ITutorial;

        public sealed class Empty : ITutorial;

        public sealed class FirstMatch : ITutorial;

        public sealed class PlayMatchMotivation : ITutorial
        {
            public float hintShowDelaySeconds;
        }
    }
}
