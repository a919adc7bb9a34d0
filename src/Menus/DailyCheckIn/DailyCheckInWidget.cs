using System.Collections;
using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.DailyCheckIn;
using Common.DataTypes;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.DailyCheckIn;

/// <summary>The days of this week, and below them the gifts that full weeks bring.</summary>
public sealed class DailyCheckInWidget : KelvoBehavior
{
    private const int Days = 7;
    private const int Gifts = 5;

    private MinorRewardWidget[] _minorRewardWidgets;
    private MajorRewardProgressWidget[] _majorRewardProgressWidgets;
    private SceneObject _nextRefreshTimer;
    private TimerWidget _timer;
    private TextLocalization _badgeText;

    public IReadOnlyList<MinorRewardWidget> minorRewardWidgets => _minorRewardWidgets;
    public IReadOnlyList<MajorRewardProgressWidget> majorRewardProgressWidgets => _majorRewardProgressWidgets;

    public void Refresh(DailyCheckInView view)
    {
        foreach (var major in view.majorRewardProgressViews)
            _majorRewardProgressWidgets[major.majorReward.rewardIndex].Refresh(major);
        foreach (var minor in view.minorRewards)
            _minorRewardWidgets[minor.rewardIndex].Refresh(minor as GoodRewardView ?? throw new ArgumentOutOfRangeException(nameof(view)));
        _badgeText.Format(view.rewardLineIndex);
        var timeLeft = view.countdownTimerView.timeLeftProvider;
        _nextRefreshTimer.SetActive(timeLeft != null);
        if (timeLeft != null)
            _timer.Launch(timeLeft);
    }

    protected override Node Build() => Box(
        Row(Text("DailyCheckInNext", Body), New(static () => new TimerWidget(RowNumber, withRow: true), out _timer))
            .Style(Well).Padding(Space.Cards, 0).Spacing(Space.Row).At(Anchor.TopRight).Height(76).As(out _nextRefreshTimer),
        Column(
            Pattern("DailyCheckInWeek", Heading, out _badgeText),
            Row(Many(Days, static day => new MinorRewardWidget(day, day == Days - 1), out _minorRewardWidgets)).Spacing(Space.Row),
            Text("DailyCheckInGifts", Heading).Height(60),
            Row(Many(Gifts, static index => new MajorRewardProgressWidget(index), out _majorRewardProgressWidgets)))
            .Spacing(Space.Row).Align(Anchor.Left).At(Anchor.Center, 0, -TabsRoom / 2));
}

/// <summary>A reward of the check-in: it waits, can be taken, or was.</summary>
public abstract class CheckInRewardWidget(int rewardIndex) : KelvoBehavior
{
    private RewardCard _card;

    public int rewardIndex { get; } = rewardIndex;
    public IClickRegistrator clickRegistrator => _card.clickRegistrator;
    public GoodToolTipSetup toolTip { get; private set; }

    public IEnumerator PlayCollectAnimation()
    {
        _card.TurnTo(RewardLook.Collected, Pace.calm);
        while (_card.isTurning)
            yield return null;
    }

    protected void Show(RewardState state) => _card.Show(state switch
    {
        RewardState.Locked => RewardLook.Locked,
        RewardState.Unlocked => RewardLook.ReadyToCollect,
        _ => RewardLook.Collected,
    });

    protected Node RewardOn(float width, float height, Node content, params Node[] marks)
    {
        var card = RewardCard.Around(out _card, content).Size(width, height);
        _card.AddMarks(marks);
        _card.answersAfterwards = true;
        toolTip = new(card.rect, Direction.Up);
        return card;
    }
}

/// <param name="isWide">Has room for two goods.</param>
public sealed class MinorRewardWidget(int day, bool isWide) : CheckInRewardWidget(day)
{
    private UniversalGoodCardWidget _cardPrefab;
    private RectTransform _goodsRoot;
    private TextLocalization _dayText;

    public void Refresh(GoodRewardView view)
    {
        _dayText.Format(rewardIndex + 1);
        _goodsRoot.ResizeGrid(_cardPrefab, view.goodViews.Length, (card, i) => card.Fill(view.goodViews[i]));
        Show(view.rewardState);
    }

    protected override Node Build()
    {
        Original(static () => new UniversalGoodCardWidget(.78f, isBare: true), out _cardPrefab);
        return RewardOn(isWide ? 424 : 220, 420, Row().Padding(0, Space.Margin, 0, 0).As(out _goodsRoot),
            Pattern("DailyCheckInDay", Heading, out _dayText).At(Anchor.Top, 0, -Space.Row));
    }
}

/// <summary>A gift at the end of the bar of its week; the first is a welcome and has none.</summary>
public sealed class MajorRewardProgressWidget(int index) : CheckInRewardWidget(index)
{
    private const float ProgressSeconds = .6f;

    private static readonly string[] _gifts = ["gift", "gift azure", "gift coral", "gift plum", "gift gold"];

    private SceneObject _numberReward;
    private Text _numberRewardText;
    private ProgressBarWidget _progressBar;
    private Text _progressText;
    private int _currentProgress;

    public void Refresh(MajorRewardProgressView view)
    {
        var state = view.majorReward.rewardState;
        _numberRewardText.text = $"{view.rewardNumber}";
        _numberReward.SetActive(state != RewardState.Collected && view.rewardNumber > 0);
        SetProgress(_currentProgress = view.currentProgress, view.maxProgress);
        Show(state);
    }

    public IEnumerator PlayProgressAnimation(int target, int max)
    {
        yield return Pace.calm.Play(ProgressSeconds, value => SetProgress(float.Lerp(_currentProgress, target, value), max));
        _currentProgress = target;
    }

    protected override Node Build() => Row(
        Box(ProgressBar(Palette.honey, 24, out _progressBar).On(new Glass(12, .1f)).At(Anchor.Center).Width(206),
                Text("", SmallNumber).At(Anchor.Center, 0, 36).As(out _progressText))
            .Size(230, 24).Active(rewardIndex > 0),
        RewardOn(
            184, 232,
            Stack(Icon(_gifts[rewardIndex], 136), Ball(Palette.azure, 48, out _numberRewardText).At(Anchor.BottomRight, Space.Small).As(out _numberReward))));

    private void SetProgress(float days, int max)
    {
        _progressBar.SetFilling(days / max);
        _progressText.text = $"{(int)MathF.Round(days)} / {max}";
    }
}
