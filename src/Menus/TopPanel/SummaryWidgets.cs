using Art.Theme;
using Client.Ui.Views.Badges;
using Common.Core.Common.Ui.Utilities;
using Common.Ui.Widgets;
using Orvex;
using SkiaSharp;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Widgets;

/// <summary>Points on their way to the next reward, and how many rewards wait.</summary>
public abstract class PointsSummaryWidget : KelvoBehavior
{
    private Text _progressText;
    private ProgressBarWidget _progressBar;
    private CounterBadgeWidget _badge;

    protected void Refresh(int points, int requiredPoints, int waitingRewards)
    {
        // beyond the last reward there is nothing to count towards
        _progressText.text = points > requiredPoints ? $"{points}" : $"{points}/{requiredPoints}";
        _progressBar.ForceSetFilling(requiredPoints > 0 ? (float)points / requiredPoints : 1);
        _badge.SetBadge(new BadgesCount { primaryNotificationsCount = waitingRewards });
    }

    protected Node LargeSummary(SKColor color) => ProgressBar(color, 36, out _progressBar).Add(BarText(out _progressText), New(out _badge));

    protected Node Summary(SKColor color, Node? more = null) => Column(
            Text("", SmallNumber).Style(Centered).As(out _progressText),
            ProgressBar(color, 12, out _progressBar).On(new Glass(6)),
            New(out _badge).At(Anchor.TopRight, 18, 22),
            more)
        .Stretch().Spacing(2).Padding(0, 0, Space.Snug, Space.Tiny);
}

public sealed class ProgressRoadMapSummaryWidget(bool isLarge) : PointsSummaryWidget
{
    public ProgressRoadMapSummaryWidget() : this(isLarge: false) { }

    public void Refresh(Views.GeneralProgressRoadMap.SummaryView view)
        => Refresh(view.points, view.nextMilestoneRequiredPoints, view.displayBadge ? view.availableToCollectRewards : 0);

    protected override Node Build() => isLarge ? LargeSummary(Palette.honey) : Summary(Palette.honey);
}

/// <summary>Counts the points of a summary up or down. The badge stays hidden meanwhile.</summary>
public sealed class ProgressRoadMapSummaryAnimationWidget : BaseCounterAnimationWidget
{
    private ProgressRoadMapSummaryWidget _progressRoadMapSummaryWidget;
    private Views.GeneralProgressRoadMap.SummaryView _targetView = new();

    public void SetTargetView(Views.GeneralProgressRoadMap.SummaryView view) => _progressRoadMapSummaryWidget.Refresh(_targetView = view);

    public override void PrepareAnimation(long valueFrom, long valueTo)
    {
        base.PrepareAnimation(valueFrom, valueTo);
        OnValueChanged(valueFrom, 0);
    }

    protected override void OnValueChanged(long value, float t) =>
        _progressRoadMapSummaryWidget.Refresh(new() { points = (int)value, nextMilestoneRequiredPoints = _targetView.nextMilestoneRequiredPoints });

    protected override Node Build() => Box(New(out _progressRoadMapSummaryWidget).Fill());
}

public sealed class CuesProgressionPointsSummaryWidget : PointsSummaryWidget
{
    private Text _rewardProgressText;

    public void Refresh(Views.CuesCollectionProgression.SummaryView view)
    {
        Refresh(view.currentRewardPoints, view.nextRewardRequiredPoints, view.displayBadge ? view.availableToCollectRewards : 0);
        _rewardProgressText.text = $"{view.currentRewardLevel}";
    }

    // the level lies on the icon that stands at its left
    protected override Node Build() => Summary(Palette.azure, Ball(Palette.violet, 38, out _rewardProgressText).At(Anchor.BottomLeft, -42, -8));
}
