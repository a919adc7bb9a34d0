/*
 * Builds made-up views and contexts with which the menus and widgets of the episodes can be shown
 * without real game data. The properties make new objects at each read, mostly from the helpers
 * Episode, Collection, RewardLine and In. The numbers agree across examples: the current level has
 * total index 21, which lies in the range 15 to 29 of the episode with order 1. Keep them in step
 * when changing one.
 */
using Art.Episodes;
using Art.Icons;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Pve.EpisodeBallsCollections;
using Client.Ui.Pve.Episodes;
using Client.Ui.Pve.Events;
using Client.Ui.Views;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Pve.Boosters;
using Client.Ui.Views.Pve.Boosters;
using Client.Ui.Views.Pve.EpisodeBallsCollections;
using Client.Ui.Views.Pve.Episodes;
using Client.Ui.Views.Pve.WinStreakBonus;
using Common.DataTypes.Pve;
using Common.DataTypes.Pve.EpisodeBallsCollections;
using Common.Localization;
using Orvex;
using Ui.Templates;
using Line = Client.Ui.Views.Pve.Events.RewardLine;
using Race = Client.Ui.Views.Pve.Events.Pitfall;

namespace Client.Ui.Pve;

/// <summary>For the gallery: a player in the second episode.</summary>
internal static class PveExamples
{
    public static BaseGoodView tickets => new ExtraHitsTicketsBoosterGoodView { icon = Icons.Sprite("booster extra hits"), amount = 3 };

    /// <summary>
    /// The first line has passed two of its three stages, with 60 points against 20, 50 and 90. The
    /// second, with 2 points, has not reached its first at 4, so both looks can be seen side by
    /// side.
    /// </summary>
    public static HomeSectionWidget.Context home => new(
        new HomeSectionWidget.EpisodeState(new() { currentEpisodeView = Episode(1), currentEpisodeLevelView = level }),
        new(RewardLine(60, 20, 50, 90), Preview("Likes"), default), new(RewardLine(2, 4, 10, 18), Preview("TreasureIsland"), default), race, default);

    /// <summary>
    /// One card for each look, with the place in the list as order. The third card, order 2, is
    /// unlocked by rating while Episode still gives it as locked, so the cards show three different
    /// cases.
    /// </summary>
    public static EpisodesSectionWidget.Context episodes => new([.. EpisodeLook.all.Select((_, order) => new EpisodeCardWidget.Context(
        Episode(order),
        new() { unlocked = true, readyToCollect = order == 0, currentPoints = 6, targetPoints = 15, good = new HardCurrencyGoodView { delta = 10 } },
        new() { unlockedByRating = order < 3 }))]);

    public static EpisodeBallsCollectionsSectionWidget.Context collections => new([.. EpisodeLook.all.Select((_, order) => new EpisodeBallsCollectionCardWidget.Context(
        Collection(order), new() { readyToCollect = order == 0, good = GoodExamples.lootBox }, default))], "0");

    /// <summary>
    /// Each booster is in a different state, and as not all are locked the usual title appears. No
    /// failed goals are passed, so the menu shows the streak of 2 out of 3 and the level number 22.
    /// </summary>
    public static PveEpisodeMatchLobbyMenu.Context levelLobby => new(
        level,
        new()
        {
            levelDifficulty = level.difficulty, headerFrameFillColor = Palette.violet.ToColor(),
            panelPlainColor = Palette.sand.ToColor(), buttonFramePlainColor = Palette.dune.ToColor()
        },
        new WinStreakBonusView { winStreak = 2, maxWinStreak = 3, currentBonusHits = 2 },
        new Dictionary<PveMetaBoosterType, BoosterView>
        {
            [PveMetaBoosterType.ExtraHits] = new FreePeriodBoosterView(In(minutes: 14)),
            [PveMetaBoosterType.BallRemoval] = new TicketsBoosterView(3, selected: false),
            [PveMetaBoosterType.ExtraAccuracy] = new LockedBoosterView()
        },
        isPitfallReadyToStart: true);

    /// <summary>
    /// Split without arguments cuts at the spaces and yields seven members, of whom only the fox is
    /// the player.
    /// </summary>
    public static Race.ProgressState race => new()
    {
        endTimeLeftProvider = In(minutes: 200),
        progressView = new() { points = 3, maxPoints = 7 },
        rewardView = new() { good = new() { delta = 60 } },
        competitors = new()
        {
            initialTotalBotsQuantity = 99,
            totalBotsQuantity = 26,
            fallingMembers = [],
            jumpingMembers =
                [.. "fox bear cat frog koala pig owl".Split()
                    .Select(key => new Race.MemberView { avatar = new() { avatarProvider = GoodExamples.Avatar(key) }, isPlayer = key == "fox" })]
        }
    };

    /// <summary>
    /// Index 6 within the episode is 21 less the 15 levels of the episode before it. Being Hard, it
    /// also brings out the ribbon and the framed button.
    /// </summary>
    private static EpisodeLevelView level => new() { episodeLevelIndex = 6, totalLevelIndex = 21, difficulty = LevelDifficulty.Hard };
    /// <summary>
    /// Transparent at both ends, so it leaves the picture beneath unchanged.
    /// </summary>
    private static Gradient clear => new(Color.White.WithAlpha(0), Color.White.WithAlpha(0));

    /// <summary>
    /// Wraps a fixed span, given in minutes: 200 stands for 3 hours and 20 minutes.
    /// </summary>
    public static IDynamicDataProvider<TimeSpan> In(int minutes) => new ConstantDataProvider<TimeSpan>(TimeSpan.FromMinutes(minutes));

    /// <summary>
    /// The order must be a valid place in EpisodeLook.all. Each episode has 15 levels, so order 1
    /// covers 15 to 29, and only orders 0 and 1 are unlocked. The name key counts from one: order 1
    /// reads PveEpisodeName2.
    /// </summary>
    public static EpisodeView Episode(int order) => new()
    {
        episodeKey = $"{order}",
        order = order,
        unlocked = order < 2,
        unlockRating = order - 1,
        levelIndexRange = new() { min = 15 * order, max = 15 * order + 14 },
        background = EpisodeLook.all[order].background.ToSprite(),
        character = EpisodeLook.all[order].character.ToSprite(),
        gradient = clear,
        localizedName = Texts.Get($"PveEpisodeName{order + 1}")
    };

    /// <summary>
    /// Stages are the points needed, in ascending order; otherwise the count below would not match
    /// their places.
    /// </summary>
    public static Line.ProgressState RewardLine(int points, params int[] stages)
    {
        // The number of stages reached is also the index of the first one not reached. A stage
        // counts at exactly its points. With 60 against 20, 50 and 90 this is 2: stage 0 is
        // collected, stage 1 is ready and stage 2 is not reached. With none reached it is 0, and
        // the list of uncollected rewards is empty.
        var next = stages.Count(stage => stage <= points);
        return new()
        {
            endTimeLeftProvider = In(minutes: 3000),
            progressView = new()
            {
                points = points, currentPointsPositiveProgressOnProgress = points,
                uncollectedRewardsIndexes = next > 0 ? [next - 1] : [], nextStageProgress = new(next, 2, 5)
            },
            rewardViews =
            [
                .. from stage in stages.Index()
                   let state = stage.Index >= next
                       ? Line.RewardView.State.NotReached
                       : stage.Index == next - 1 ? Line.RewardView.State.ReadyToCollect : Line.RewardView.State.Collected
                   select new Line.RewardView { stageIndex = stage.Index, unlockPoints = stage.Item, state = state, stateProgress = state, goodView = tickets }
            ]
        };
    }

    /// <summary>
    /// The style is a folder name within the resources; the result may be null.
    /// </summary>
    private static RewardLinePreviewWidget? Preview(string style) => Engine.current.resources.Load<RewardLinePreviewWidget>($"Prefabs/Pve/{style}/Preview");

    /// <summary>
    /// Later albums are emptier: 10 - 3 * order gives 10, 7, 4 and 1 balls for the first four, and
    /// none from order 4 on, where the limit is negative.
    /// </summary>
    private static CollectionView Collection(int order)
    {
        var look = EpisodeLook.all[order];
        return new()
        {
            episodeKey = $"{order}",
            order = order,
            active = order < 3,
            completed = order == 0,
            coverBackground = look.background.ToSprite(),
            character = look.character.ToSprite(),
            backgoundGradient = clear,
            detailsGradient = new(look.color.ToColor(), look.color.ToColor()),
            rackBackgroundColor = look.color.Darker(12).ToColor(),
            balls =
            [
                .. Enumerable.Range(0, PatternBall.Patterns).Select(index => new EpisodeBallView
                {
                    image = look.GetBall(index).ToSprite(), collected = index < 10 - 3 * order, unwatched = index == 5,
                    rarity = PatternBall.IsRare(index) ? BallRarity.Rare : BallRarity.Common
                })
            ]
        };
    }
}
