/*
 * Lays out cards in a row, brings them in one by one and scrolls along if the row is too wide.
 * Fill creates the cards and measures the row, and Show then runs ShowProcess, which starts the
 * cards at intervals while ScrollProcess moves the view beside it. Fill the goods with
 * prepareAnimation set before Show, or the cards are already visible when their turn comes.
 * AllowScrolling runs after each fill and on each late update, so the row follows changes of
 * width.
 */
using System.Collections;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.Goods.Cards;
using Client.Ui.Roads;
using Client.Ui.Views.Goods;
using Common.CancellationToken;
using Common.Helpers;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;

namespace Client.Ui.Goods;

/// <summary>A row of cards that appear one after another. It asks for the width of its cards, scrolls where it gets less and stands in the middle of more.</summary>
public sealed class SummaryWidget(float cardScale) : KelvoBehavior
{
    private const float AppearAnimationIntervalSeconds = .12f;
    private const int GoodsToShowBeforeScroll = 3;

    private RectTransform _root;
    private SummaryPanelItemContainer _containerPrefab;
    private ScrollView _scrollRect;
    private LayoutElement _layoutElement;
    /// <summary>
    /// Starts out empty, so containers can be read before the first Fill.
    /// </summary>
    private SummaryPanelItemContainer[] _containers = [];
    private bool _isShowing;

    public IReadOnlyList<SummaryPanelItemContainer> containers => _containers;

    public SummaryPanelItemContainer[] Fill(BaseAppliedGoodView[] goods, bool prepareAnimation)
        => Fill(goods.Length, (container, i) => container.Fill(goods[i], prepareAnimation));

    public SummaryPanelItemContainer[] Fill(BaseGoodView[] goods, bool prepareAnimation)
        => Fill(goods.Length, (container, i) => container.Fill(goods[i], prepareAnimation));

    /// <summary>
    /// ShowProcess sets the flag and clears it in its finally block, so a new run is possible once
    /// the last one has ended or been cut off.
    /// </summary>
    public IAsyncOperation Show(ICancellationToken cancellationToken)
        => _isShowing ? throw new Exception("Animation is already playing") : this.StartOperation(ShowProcess(cancellationToken));

    protected override Node Build()
    {
        Original(() => new SummaryPanelItemContainer(cardScale), out _containerPrefab);
        // the room around the cards is for their marks and shadows
        return Scroll(RectAxis.Horizontal, Row().Spacing(Space.Cards).Padding(Space.Padding, 0, Space.Padding, Space.Cards).As(out _root), out _scrollRect)
            .With<SoftEnds>().Size(0, GoodCardWidget.Height * cardScale + 2 * Space.Margin + Space.Row)
            .With<LayoutElement>(element => element.minWidth = 0).As(out _layoutElement);
    }

    protected override void OnLateUpdate() => AllowScrolling();

    private void AllowScrolling()
    {
        // A width of 600 for a row of 500 leaves 100, and the row moves 50 to the right to stand
        // in the middle. A row of 700 gives -100 and scrolls. The margin of 1 keeps rounding from
        // turning scrolling on.
        var spare = rect.size.X - _root.size.X;
        _scrollRect.horizontal = spare < -1;
        if (!_scrollRect.horizontal)
            _root.anchoredPosition = new(spare / 2, 0);
    }

    private SummaryPanelItemContainer[] Fill(int count, Action<SummaryPanelItemContainer, int> fill)
    {
        _containers = _root.ResizeGrid(_containerPrefab, count, fill);
        // The order matters: the row is laid out first so that its width is known, that width
        // becomes the preferred one, and the parent is then laid out with it. Only after that can
        // AllowScrolling compare the two sizes.
        engine.layout.Rebuild(_root);
        _layoutElement.preferredWidth = _root.size.X;
        _root.anchoredPosition = default;
        engine.layout.Rebuild((RectTransform)rect.parent!);
        AllowScrolling();
        return _containers;
    }

    private IEnumerator ShowProcess(ICancellationToken cancellationToken)
    {
        _isShowing = true;
        var sound = SoundsConfigContainer.Play(sounds => sounds.consumedResultCardAppearSoundName)?.SetLooped(true);
        try
        {
            // Starts together with the first card, as its delay is counted from there.
            var scrolling = StartProcedure(ScrollProcess(cancellationToken));
            foreach (var container in _containers)
            {
                // The first card appears at once; the interval stands only between cards.
                if (container != _containers[0])
                    yield return CoroutineHelper.WaitForSeconds(AppearAnimationIntervalSeconds, cancellationToken);
                container.StartShowAnimation();
            }
            // The looped sound ends when the last card has started, not when it has finished.
            sound?.Stop();
            foreach (var container in _containers)
                yield return container.WaitForShowAnimationEnd(cancellationToken);
            // Keeps the operation running until the scrolling is over, which can take longer than
            // the cards.
            while (scrolling.isRunning)
                yield return null;
        }
        finally
        {
            // also when the widget is switched off, which ends its procedures
            sound?.Stop();
            _isShowing = false;
            _scrollRect.enabled = true;
        }
    }

    private IEnumerator ScrollProcess(ICancellationToken cancellationToken)
    {
        const float Length = SummaryPanelItemContainer.AppearAnimationLength;
        // Keeps the player from dragging the row while it is moved; ShowProcess turns it on again
        // in its finally block.
        _scrollRect.enabled = false;
        // Waits until the third card has fully appeared: .34 + .12 × 2 = .58.
        yield return CoroutineHelper.WaitForSeconds(Length + AppearAnimationIntervalSeconds * (GoodsToShowBeforeScroll - 1), cancellationToken);
        // AllowScrolling keeps this value current, so a row that fits leaves here without moving.
        if (!_scrollRect.horizontal)
            yield break;
        // As long as all cards take to appear, from the start of the first to the end of the last:
        // six cards give .34 + .12 × 5 = .94.
        var duration = Length + AppearAnimationIntervalSeconds * (_containers.Length - 1);
        yield return new Pace(cancellationToken, cancellationToken).Play(duration, t => _scrollRect.horizontalNormalizedPosition = t, Ease.Linear);
        // Puts the row at its end whatever position the last step of the movement left.
        _scrollRect.horizontalNormalizedPosition = 1;
    }
}
