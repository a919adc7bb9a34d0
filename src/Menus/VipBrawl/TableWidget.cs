using System.Collections;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.Roads;
using Orvex;
using Quarn;
using QuarnMobile.Ui.PooledScroll;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.VipBrawl;

/// <summary>The brawl's leaderboard. The player's row clings to the edge beyond which it lies.</summary>
public sealed class TableWidget : KelvoBehavior
{
    public const float Width = 820;

    private const float Pitch = RowWidget.Height + Space.Small;
    private const float SlideSeconds = .7f;
    private const float SlideWay = 160;

    private ScrollView _scrollRect;
    private SoftEnds _softEnds;
    private ContentRoot _contentRoot;
    private RectTransform _poolRoot;
    private RowWidget _rowPrefab;
    private RowWidget _topExtraRow;
    private RowWidget _bottomExtraRow;
    private RowWidget _floatingRow;
    private SceneObject _emptyText;
    private SceneObject _loadingRoot;
    private WidgetPool<RowWidget>? _pool;
    private ScrollContentActivator? _scrollContentActivator;
    private RowWidgetProxy? _currentPlayerRow;

    /// <summary>By place; each fill brings new ones.</summary>
    public IReadOnlyList<RowWidgetProxy> rows { get; private set; } = [];

    public void Fill(BaseContext context)
    {
        var contexts = (context as DataContext)?.rows ?? [];
        _loadingRoot.SetActive(context is LoadingContext);
        _emptyText.SetActive(context is DataContext { rows.Count: 0 });
        _pool ??= new(_poolRoot, _rowPrefab, new ActivationWidgetPoolFactory());
        _scrollContentActivator?.Dispose();
        rows = [.. contexts.Select(row => new RowWidgetProxy(_pool, row))];
        _scrollContentActivator = new(_scrollRect, _contentRoot, null, _contentRoot.GetRectTransform(), rows);
        if (context is LoadingContext)
            _scrollRect.verticalNormalizedPosition = 1;

        _currentPlayerRow = rows.FirstOrDefault(row => row.selected);
        if (contexts.FirstOrDefault(row => row.hasSelection) is not { } own)
            return;
        foreach (var row in (RowWidget[])[_topExtraRow, _bottomExtraRow, _floatingRow])
            row.Fill(own);
    }

    /// <summary>A player who has risen is first shown at the old place.</summary>
    public IEnumerator ShowProcess(DataContext board, int? previousIndex)
    {
        if (board.playerIndex is not { } newIndex || previousIndex is not { } oldIndex || oldIndex <= newIndex || oldIndex >= board.rows.Count)
        {
            Fill(board);
            yield return SlideInProcess();
            yield break;
        }

        var before = board.rows.ToList();
        before.RemoveAt(newIndex);
        before.Insert(oldIndex, board.rows[newIndex]);
        Fill(new DataContext([.. before.Zip(board.rows, (row, place) => row with { placeNumber = place.placeNumber, badge = place.badge })]));
        _scrollRect.verticalNormalizedPosition = GetCenteredPosition(oldIndex);
        yield return SlideInProcess();
        yield return ClimbProcess(oldIndex, newIndex, board);
    }

    protected override void OnLateUpdate()
    {
        var ownHeight = _floatingRow.sceneObject.activeSelf ? null : _currentPlayerRow?.placeholder.rectTransform.worldRect.center.Y;
        _topExtraRow.sceneObject.SetActive(ownHeight > _topExtraRow.rect.worldRect.center.Y + 1);
        _bottomExtraRow.sceneObject.SetActive(ownHeight < _bottomExtraRow.rect.worldRect.center.Y - 1);
        _softEnds.covered = new(0, 0, GetHeight(_topExtraRow), GetHeight(_bottomExtraRow));

        static float GetHeight(RowWidget row) => row.sceneObject.activeSelf ? RowWidget.Height : 0;
    }

    protected override Node Build()
    {
        Original(CreateRow, out _rowPrefab);
        return Box(
            PooledList(RectAxis.Vertical, Column().Spacing(Space.Small), out _scrollRect, out _contentRoot, out _poolRoot).Fill().As(out _softEnds),
            Pinned(out _topExtraRow).At(Anchor.Top),
            Pinned(out _bottomExtraRow).At(Anchor.Bottom),
            Pinned(out _floatingRow).At(Anchor.Center),
            Column(Row(Icon("crown silver", 130), Icon("crown diamond", 190), Icon("crown gold", 130)).Spacing(Space.Padding).Align(Anchor.Bottom),
                Text("BrawlEmptyTable", Message).Style(Centered).Width(560)).Spacing(Space.Padding).At(Anchor.Center).As(out _emptyText),
            Column(Icon("crown gold", 120).With<Breathing>(), Text("BrawlLoading", Strong)).Spacing(Space.Row).At(Anchor.Center).As(out _loadingRoot));

        static Node Pinned(out RowWidget row) => New(CreateRow, out row).Style(ClickThrough).Active(false);
    }

    /// <summary>The rows in view come from the side, one after another.</summary>
    private IEnumerator SlideInProcess()
    {
        _scrollContentActivator!.ForceRebuild();
        var seen = rows.Where(row => row.hasWidget).ToList();
        return Pace.calm.Play(SlideSeconds, time =>
        {
            foreach (var (index, row) in seen.Index())
            {
                var way = Ease.Out(Math.Clamp(2 * time - (float)index / seen.Count, 0, 1));
                row.Pose(new((1 - way) * SlideWay, 0), way);
            }
        }, Ease.Linear);
    }

    /// <summary>The player's row leaves the list and flies up, while those that it passes move down by one.</summary>
    /// <param name="final">With the player at the new index.</param>
    private IEnumerator ClimbProcess(int oldIndex, int newIndex, DataContext final)
    {
        var (from, to, floating) = (rows[oldIndex].placeholder.rectTransform, rows[newIndex].placeholder.rectTransform, _floatingRow.rect);
        _floatingRow.sceneObject.SetActive(true);
        floating.position = from.position;
        rows[oldIndex].Pose(default, 0);
        SoundsConfigContainer.Play(sounds => sounds.matchResultPanelsAppearSoundName);
        yield return RowClimb.Lift(floating);
        yield return RowClimb.Fly(floating, from, to, _scrollRect, (float)(oldIndex - newIndex) / rows.Count, staysIfSeen: true, way =>
        {
            for (var index = newIndex; index < oldIndex; index++)
                rows[index].Pose(new(0, -way * Pitch), 1);
        });

        SoundsConfigContainer.Play(sounds => sounds.matchResultWinnerAppearSoundName);
        // all numbers change at once, so that none is there twice
        Fill(final);
        yield return RowClimb.Settle(floating);
        _floatingRow.sceneObject.SetActive(false);
    }

    private static RowWidget CreateRow() => new(Width);

    private float GetCenteredPosition(int placeIndex) => _scrollRect.GetChildCenteredOnViewportNormalizedValue(rows[placeIndex].placeholder.rectTransform);

    public abstract record BaseContext;

    public sealed record LoadingContext : BaseContext;

    /// <param name="rows">By place.</param>
    public sealed record DataContext(IReadOnlyList<RowWidget.Context> rows) : BaseContext
    {
        public int? playerIndex => rows.Index().Where(row => row.Item.hasSelection).Select(row => (int?)row.Index).FirstOrDefault();
    }
}
