/*
 * Plays matches one by one and, between them, collects and spends what the account has. PlayMatch
 * is the way in: it reaches the lobby, does the chores if the onboarding is finished, picks a club
 * by the chips, plays until the match count rises and then moves the clock on. Newcomer does the
 * work on the screen. The chores look at the client's models, or through Read at the server's
 * account, and send their requests through Ask, one after another.
 */
using Client.Player;
using Common.DataTypes;
using Common.GameplayProtocols.Player.DailyCheckIn;
using QuarnMobile.AsyncOperation;

namespace Journeys;

/// <summary>
/// Wins by the toss of a coin, collects what is free, upgrades cues, and pays no money.
/// Matches and all that opens unasked go by the pointer; the collecting goes through the client's controllers.
/// </summary>
public sealed class SensiblePlayer(Game game, int seed)
{
    public static readonly TimeSpan matchTime = TimeSpan.FromMinutes(5);

    /// <summary>A club is played while the chips last for so many of its fees, and upgrades leave as many.</summary>
    private const int FeesInHand = 4;

    private readonly Random _random = new(seed);
    private readonly Newcomer _hands = new(game);
    private readonly Club[] _clubs = game.journey.server.content.Get<Clubs.Config>().clubs;

    /// <summary>How often the chips didn't even last for the first club.</summary>
    public int timesBroke { get; private set; }

    private IPlayer player => game.player;
    private long chips => player.softCurrencyModel.amount;
    private int highestClubIndex => player.clubsModel.maxUnlockedClubIndex;

    public void PlayMatch()
    {
        ReachLobby();
        if (game.context.tutorialsDataModel.IsOnboardingFinished())
        {
            OpenBoxes();
            CollectRewards();
            UpgradeCues();
            BuyChipsIfBroke();
        }
        var played = player.statsModel.totalMatches;
        // Searches down from the highest unlocked club for one whose fee fits four times into the
        // chips. With fees of 100, 500 and 2000 and 2500 chips it takes index 1, as 4 * 500 fits
        // and 4 * 2000 doesn't. With 300 chips none fits, and Max turns the -1 into the first
        // club.
        _hands.clubIndex = Math.Max(0, Array.FindLastIndex(_clubs, highestClubIndex, club => chips >= FeesInHand * club.fee));
        // a beginner beats the opponents of the first club more often than not; later both have learned
        _hands.wins = _random.Next(10) < (_hands.clubIndex == 0 ? 6 : 5);
        // Compares with the count taken after the chores, so a single finished match is enough to
        // stop.
        _hands.PlayUntil(() => player.statsModel.totalMatches > played);
        ReachLobby();
        game.journey.Jump(matchTime);
    }

    // The first matches follow each other without a free lobby in between.
    private void ReachLobby() => _hands.PlayUntil(() => _hands.isInLobby || !game.context.tutorialsDataModel.IsOnboardingFinished());

    private void OpenBoxes()
    {
        var (boxes, controller) = (player.slotLootBoxesModel, player.slotLootBoxesController);
        var slots = Enumerable.Range(0, boxes.slotsCount);
        foreach (var slot in slots.Where(boxes.IsUnlocked))
            Ask(() => controller.ConsumeRewards(slot));
        // Starts one box at most, the one with the shortest unlock time, and none while another is
        // being unlocked.
        foreach (var slot in slots.Where(boxes.IsLocked).OrderBy(boxes.GetUnlockTimeLength).Take(boxes.HasUnlockingLootBoxes() ? 0 : 1))
            Ask(() => controller.StartUnlockingLootBox(slot));
    }

    private void CollectRewards()
    {
        var road = player.generalProgressRewardsModel;
        foreach (var index in Enumerable.Range(0, road.rewards.Count).Where(road.IsRewardAvailableToCollect))
            Ask(() => player.generalProgressRewardsController.CollectReward(index));

        foreach (var day in FindReady(checkIn => checkIn.days))
            Ask(() => player.dailyCheckInController.CollectMinorReward(day, AnalyticSource.RewardsScreen));
        foreach (var gift in FindReady(checkIn => checkIn.gifts))
            Ask(() => player.dailyCheckInController.CollectMajorReward(gift));

        if (player.spinWheelModel is { isAvailable: true, freeSpinCount: > 0 })
            Ask(player.spinWheelController.SpinBasicWheelForFree);
        // The tickets are read from the server again before each spin, and a missing entry counts
        // as 0. The loop relies on each spin using up a ticket.
        while (player.spinWheelModel.isAvailable && Read(account => account.Get<WheelTickets>().state.GetValueOrDefault(WheelType.Basic)) > 0)
            Ask(player.spinWheelController.SpinBasicWheel);

        var collection = player.cuesCollectionProgressionModel;
        if (collection.lastWatchedPoints < collection.points)
        {
            // The progress is marked as watched before the rewards are asked for; the request then
            // names all stages at once.
            Ask(() => player.cuesCollectionProgressionController.ApplyWatchedProgress(collection.points));
            Ask(() => player.cuesCollectionProgressionController.CollectRewards([.. Enumerable.Range(0, collection.stages.Length)]));
        }

        if (player.seasonCoreModel.activeSeason is not { } season)
            return;
        // Three reached stages with stage 0 already collected leave 1 and 2. The list is fixed
        // before the first request goes out.
        var reached = Read(account => account.server.content.Get<SeasonsConfig>().CountReachedStages(account.Get<Seasons>().state.run!.tokens));
        foreach (var stage in Enumerable.Range(0, reached).Except(season.collectedBasicRewardIndices).ToList())
            Ask(() => player.seasonCoreController.CollectBasicReward(season.key, stage));
    }

    /// <summary>
    /// The positions of the unlocked rewards. ToList makes the query run inside the server's
    /// transaction, not later in the caller's loop.
    /// </summary>
    private List<int> FindReady(Func<DailyCheckIn.State, RewardState[]> line) =>
        Read(account => line(account.Get<DailyCheckIn>().state).Index().Where(reward => reward.Item == RewardState.Unlocked).Select(reward => reward.Index).ToList());

    private void UpgradeCues()
    {
        var (cues, progression) = (game.context.cueDataModel, player.cuesProgressionModel);
        // Takes the cheapest upgrade and looks again after each purchase, until no cue has the
        // cards or the chips left would fall below four fees of the highest club. With a fee of
        // 500 and 2600 chips, a price of 600 leaves just enough and 700 ends the loop.
        while (player.cuesCollectionModel.ownedCueKeys.Where(HasCards).MinBy(GetPrice) is { } key && chips - GetPrice(key) >= FeesInHand * _clubs[highestClubIndex].fee)
            Ask(() => player.cuesUpgradeSoftBuyer.Buy(key));

        // The level limit is checked first, so the points for a next level are asked only where
        // there is one.
        bool HasCards(string key) => !cues.IsMaxLevelReached(key) && progression.cues[key].points >= cues.GetNextLevelPoints(key);
        long GetPrice(string key) => progression.GetSoftCurrencyToUpgrade(key, cues.GetLevelIndex(key) + 1);
    }

    private void BuyChipsIfBroke()
    {
        // Broke means less than one fee of the first club. Between one and four fees it buys
        // nothing and still plays there.
        if (chips >= _clubs[0].fee)
            return;
        timesBroke++;
        Ask(() => player.softCurrencyBuyerHardSlotsController.Buy(0));
    }

    private T Read<T>(Func<Account, T> read) => game.journey.server.Transact(() => read(game.account));

    /// <summary>
    /// Starts the request in the game, waits for its answer and fails the test on an exception, so
    /// the next chore begins only after this one is done.
    /// </summary>
    private void Ask(Func<IAsyncOperation> request)
    {
        var answer = game.Do(request);
        game.Until(() => answer.isFinished);
        Assert.Null(answer.exception);
    }
}
