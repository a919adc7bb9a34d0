/*
 * Makes up a view of the rewards screen, opened on the cue collection, for
 * RewardsScreenMenu.ShowExample. Twelve promised goods become stages, with a rank put in at
 * regular places, and the points are chosen so that the states of the stages agree with them.
 */
using Art.Rewards;
using Client.Ui.Goods;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Rewards;
using Client.Ui.Views.Rewards.CuesCollectionProgression;

namespace Client.Ui.RewardsScreen;

/// <summary>For the gallery.</summary>
internal static class RewardsExamples
{
    /// <summary>
    /// Builds a new view on each read, so changes to one do not show in the next.
    /// </summary>
    public static RewardsScreenView screen => new()
    {
        sectionMode = SectionMode.CuesCollection,
        badgesCounterView = new() { cuesCollectionProgressionBadgesCount = new() { primaryNotificationsCount = 1 } },
        cuesCollectionProgressionView = new()
        {
            rankPanel = new()
            {
                level = 4, bonuses = new() { force = 2, accuracy = 2 },
                avatar = new() { avatarProvider = GoodExamples.Avatar("fox"), frame = new RankFrame(1).ToSprite() },
            },
            stagesPanel = new()
            {
                currentPoints = 74,
                stagesList = new()
                {
                    stages = [.. GoodExamples.promised[..12].Select(Stage)],
                    navigation = new() { sortedToolTips = [new StagesNavigationView.FirstLockedRankToolTip { targetStageIndex = 9 }] },
                },
            },
        },
    };

    /// <summary>
    /// Indexes 1, 5 and 9 become ranks 1, 2 and 3; the tooltip above points at the last of these.
    /// The points needed run 10, 30, 60, 100, so the 74 points above reach index 2, which is ready
    /// to collect, but not index 3, the first locked one.
    /// </summary>
    private static StageView Stage(BaseGoodView good, int index) => new()
    {
        rewardView = index % 4 == 1 ? Rank(index / 4 + 1) : good,
        rewardState = index < 2 ? StageView.RewardState.Collected : index == 2 ? StageView.RewardState.ReadyToCollect : StageView.RewardState.Locked,
        stageIndex = index, stageLevelNumber = index + 2, pointsToUnlock = 5 * (index + 1) * (index + 2),
    };

    /// <summary>
    /// Only the power grows with the rank: 2, 4 and 6 for ranks 1 to 3.
    /// </summary>
    private static CuesCollectionRankGoodView Rank(int rank) => new()
    {
        avatarFrameIcon = new RankFrame(rank).ToSprite(), avatarFrameNameLocalizedText = "Silver frame",
        bonuses = new()
        {
            power = new() { value = 2 * rank, highlighted = true },
            accuracy = new() { value = 2 },
            bounce = new() { value = 2, highlighted = true },
            spin = new(),
        },
    };
}
