using Art.Icons;
using Client.Ui.Goods;
using Client.Ui.Views;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Seasons;
using QuarnMobile.MathHelpers;

namespace Client.Ui.Seasons;

/// <summary>For the gallery.</summary>
internal static class SeasonExamples
{
    private const int Stages = 31;
    private const int Reached = 13;

    private static readonly (string icon, string text, int target)[] _missions =
        [("trophy", "Win 3 matches in club 2 or higher", 3), ("balls", "Pot 30 balls with the Harbour cue", 30), ("wheel", "Spin the wheel 3 times", 3)];

    public static SeasonHeading heading => new(SeasonLook.market, "Night Market", 1);
    public static SeasonStageProgress progress => new() { stageIndex = Reached, currentTokens = 70, maxTokens = 100 };
    public static MissionNotificationCardWidget.Context notification => new(Mission(0), new IntGoal(1, 3), new Delta<int>(1));
    public static PassGoodsMenu.Context passGoods => new(heading, GoodExamples.promised[..10], new() { priceTextProvider = new GoodExamples.FixedPrice("€5.00") });

    public static SeasonMenu.Context menu => new(
        SectionMode.RewardsLine, heading, isFirstShow: false,
        new([.. Enumerable.Range(0, Stages).Select(stage => stage * 100)], Reached * 100 - 30, [.. Enumerable.Range(0, Stages).Select(Slot)],
            new() { isLockedByPass = true, goodViews = [] }, 150, 20, passIsActive: false,
            new() { nextPremiumToolTip = new() { targetStageIndex = 20 }, lastUnlockedToolTip = new() { targetStageIndex = Reached, title = $"{Reached}" } }),
        new(progress, timeLeft),
        new(new() { missionViews = [Mission(0), Mission(1)], missionDummyViews = [] }, new() { missionViews = [Mission(2)], missionDummyViews = [] }, null),
        new(new(1, 2, timeLeft), new() { availableCount = 70, maxCount = 100 }));

    private static ConstantDataProvider<TimeSpan> timeLeft => new(TimeSpan.FromHours(436));

    public static MissionView Mission(int index) => new()
    {
        icon = Icons.Sprite(_missions[index].icon),
        localizedDescription = _missions[index].text,
        goal = new IntGoal(1, _missions[index].target),
        tokens = 30,
        clubNumber = index == 0 ? 2 : null
    };

    private static SeasonRewardsSlotView Slot(int stage) => new()
    {
        isAvailable = stage < Reached,
        basicReward = new() { goodView = Good(stage), isReached = stage < Reached, isCollected = stage < Reached - 1, isPremium = stage % 5 == 0 },
        passReward = new() { goodView = Good(stage + 4), isPass = true, isLockedByPass = true, isPremium = stage % 5 == 0 }
    };

    private static BaseGoodView Good(int index) => GoodExamples.promised[index % 10];
}
