/*
 * Checks the rewards that depend on time, points or ads: slot boxes, extra cards, the spin wheel,
 * the progress road and the daily check-in. A test sets up the account through small helpers,
 * moves the clock with Jump, sends requests and compares pushes, snapshots or refusals. The pushes
 * property leaves the record as it is, while both forms of TakePushes empty it, so the order of
 * reads matters. Several tests restart the server or log in again to show that the state outlasts
 * the session.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.Goods;
using CheckIn = Common.GameplayProtocols.Player.DailyCheckIn;
using Extra = Common.GameplayProtocols.Player.LootBoxExtraSlot;
using Road = Common.GameplayProtocols.Player.GeneralProgressRewards;
using Skipper = Common.GameplayProtocols.Player.SlotLootBoxesAdsTimeSkipper;
using Slots = Common.GameplayProtocols.Player.SlotLootBoxes;
using Wheel = Common.GameplayProtocols.Player.SpinWheel;

namespace LocalServer.Tests.Features;

public sealed class RewardTests : IDisposable
{
    private static readonly TimeSpan _day = TimeSpan.FromDays(1);

    private readonly TestServer _test = new();
    private readonly TestPlayer _player;
    /// <summary>
    /// Numbers the ad tokens, because a token id is accepted just once per player.
    /// </summary>
    private int _ads;

    public RewardTests() => _player = _test.Join();

    public void Dispose() => _test.Dispose();

    /// <summary>
    /// The silver box takes 60 minutes, and a started five minutes costs a full gem: after 34
    /// minutes 26 are left, which makes 6, and after 35 it is 25, which makes 5. Half a minute left
    /// is free. Null means that unlocking has not begun, which costs the full 12.
    /// </summary>
    [Theory]
    [InlineData(null, 12)]
    [InlineData(0.0, 12)]
    [InlineData(34.0, 6)]
    [InlineData(35.0, 5)]
    [InlineData(58.5, 1)]
    [InlineData(59.5, 0)]
    public void OpeningNowCostsAGemForEachFiveMinutesLeft(double? minutesUnlocking, long gems)
    {
        AddBox("silver");
        if (minutesUnlocking is { } minutes)
        {
            StartUnlocking(0);
            _test.Jump(TimeSpan.FromMinutes(minutes));
        }
        _player.TakePushes();
        OpenForGems(0);
        // Adds up the negative changes alone, since the opened box may itself contain gems.
        Assert.Equal(gems, -_player.pushes.Where(push => push.name == "HardCurrency.Change").Sum(push => Math.Min((long)push.args[0]!, 0)));
    }

    [Fact]
    public void OneBoxUnlocksAtATimeAndOpensOnceAlsoAfterAnAbsence()
    {
        AddBox("wood");
        AddBox("diamond");
        StartUnlocking(0);
        Assert.Throws<RequestRefusedException>(() => StartUnlocking(1));
        Assert.Throws<RequestRefusedException>(() => Open(0));
        // Gems do not get round the rule either: the second box stays closed while the first is
        // unlocking.
        Assert.Throws<RequestRefusedException>(() => OpenForGems(1));

        _test.Restart();
        _test.Jump(_day);
        // The first box finished while the player was away. The second was never started and stays
        // locked, and the other two of the four slots are empty.
        Assert.Equal([true, false, null, null], _player.LogIn().slotLootBoxes.slots.Select(slot => slot?.isUnlocked));
        // A finished box has its own exception for a payment in gems, so nothing is paid for what
        // can be opened for free.
        Assert.Throws<Slots.LootBoxIsAlreadyUnlockedException>(() => OpenForGems(0));
        Open(0);
        Assert.Throws<RequestRefusedException>(() => Open(0));
    }

    [Fact]
    public void FourAdsADayShortenABoxAndOneThatCameTooLateIsNotCounted()
    {
        // No box is unlocking yet, so this ad arrives too late. It passes without an error and is
        // used up, yet the four skips below still succeed.
        SkipByAd();
        AddBox("diamond");
        StartUnlocking(0);
        var end = _player.LogIn().slotLootBoxes.slots[0]!.unlockUtc;
        // Asks without watching another ad. The refusal shows that the early ad left no token
        // behind.
        Assert.Throws<RequestRefusedException>(() => _player.Ask<Skipper.IServer.ISender>(server => server.SkipCurrentSlotUnlockTimeByAds()));
        for (var skips = 0; skips < 4; skips++)
            SkipByAd();
        Assert.Single(_player.TakePushes(), "SlotLootBoxesAdsTimeSkipper.Deactivate()");
        // SkipByAd watches an ad first, so the refusal comes from the daily limit and not from a
        // missing token.
        Assert.Throws<RequestRefusedException>(SkipByAd);
        // Four skips of 30 minutes bring the end forward by two hours.
        Assert.Equal(end - TimeSpan.FromHours(2), _player.LogIn().slotLootBoxes.slots[0]!.unlockUtc);

        _test.Jump(_day);
        Assert.Contains("SlotLootBoxesAdsTimeSkipper.Activate()", _player.TakePushes());
    }

    [Fact]
    public void ExtraCardsNeedAnOpenedBoxAndAnAdAndComeOnce()
    {
        AddBox("wood");
        AddBox("wood");
        OpenForGems(0);
        Assert.Throws<RequestRefusedException>(Apply);
        // A login without a watched ad finds the offer gone; further down, with an ad watched
        // after the second box, it survives the login.
        Assert.False(_player.LogIn().lootBoxExtraSlot.isActive);

        OpenForGems(1);
        WatchAd(_player.snapshot.lootBoxExtraSlot.placementId);
        Assert.True(_player.LogIn().lootBoxExtraSlot.isActive);
        Apply();
        // Adds a new token, so that the last refusal can come from nothing but the offer being
        // used.
        WatchAd(_player.snapshot.lootBoxExtraSlot.placementId);
        Assert.Throws<RequestRefusedException>(Apply);

        void Apply() => _player.Ask<Extra.IServer.ISender>(server => server.Apply());
    }

    [Fact]
    public void TheWheelOpensOnceAndItsFreeSpinsDoNotPileUp()
    {
        Assert.Throws<RequestRefusedException>(SpinForFree);
        // The points rise, fall to 0 and rise again, but the wheel may announce itself once.
        SetPoints(9);
        SetPoints(0);
        SetPoints(10);
        Assert.Equal(["SpinWheel.SetAvailable(_)"], TakePushes("SpinWheel."));
        Assert.False(_player.LogIn().spinWheelDailyWatch.needWatch);

        _test.Jump(3 * _day);
        // Three days bring a single change of the free spins, and the second free spin below is
        // refused. The arguments are cut off because the push contains a time.
        Assert.Equal(["SpinWheel.ChangeFreeSpins", "SpinWheel.ChangeNextRotationUtc"], TakePushes("SpinWheel.").Select(push => push.Split('(')[0]));
        SpinForFree();
        Assert.Throws<RequestRefusedException>(SpinForFree);
        Assert.Throws<RequestRefusedException>(() => _player.Ask<Wheel.IServer.ISender>(server => server.SpinBasicWheel()));
        Assert.Throws<RequestRefusedException>(() => _player.Ask<Wheel.IServer.ISender>(server => server.SpinPremiumWheel()));
        Assert.False(_player.LogIn().spinWheelDailyWatch.needWatch);

        void SpinForFree() => _player.Ask<Wheel.IServer.ISender>(server => server.SpinBasicWheelForFree());
    }

    [Fact]
    public void ANewClubRaisesTheChipsOnTheWheel()
    {
        SetPoints(9);
        _player.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        // Read from the pushes property because the test needs the reward objects, which the text
        // form does not show.
        var basic = (Wheel.Reward[])_player.pushes.Single(push => push.name == "SpinWheel.ChangeRewards").args[0]!;
        Assert.Equal(120, Assert.IsType<SoftCurrencyClientGood>(basic[0].clientGood).amount);
    }

    [Fact]
    public void ARewardOfTheRoadOpensOnceHoweverThePointsGo()
    {
        SetPoints(18);
        Assert.Equal(
            ["GeneralProgressRewards.SetMaxAchievedPoints(18)", "GeneralProgressRewards.SetRewardOpened(0)", "GeneralProgressRewards.SetRewardOpened(1)"],
            TakePushes("GeneralProgressRewards."));
        // Collected out of order, and reward 0 after the points have dropped to 0: what was once
        // reached stays open.
        Collect(1);
        SetPoints(0);
        Collect(0);
        _player.TakePushes();
        SetPoints(19);
        Assert.Equal(["GeneralProgressRewards.SetMaxAchievedPoints(19)"], TakePushes("GeneralProgressRewards."));
        // Rewards 0 and 1 were already collected, and 19 points do not reach reward 2.
        Assert.All([0, 1, 2], index => Assert.Throws<RequestRefusedException>(() => Collect(index)));

        void Collect(int index) => _player.Ask<Road.IServer.ISender>(server => server.CollectReward(index));
    }

    [Fact]
    public void AnAbsenceUnlocksOneDayAndTheWeekWaitsForItsLastClaim()
    {
        _player.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        // Ten days in one jump unlock a single further day, so with the first day two are open.
        _test.Jump(10 * _day);
        Assert.Equal(2, LogInToCheckIn().minorRewards.Count(day => day.rewardState == RewardState.Unlocked));
        Assert.Throws<RequestRefusedException>(() => CollectDay(2));
        Assert.Throws<RequestRefusedException>(() => CollectGift(1));

        // Nine jumps of one day each are more than the week needs. Once its days are all unlocked
        // it waits without a refresh time instead of moving on unclaimed.
        for (var day = 0; day < 9; day++)
            _test.Jump(_day);
        var week = LogInToCheckIn();
        Assert.Null(week.nextRefreshUtc);
        Assert.All(week.minorRewards, day => Assert.Equal(RewardState.Unlocked, day.rewardState));
    }

    [Fact]
    public void AfterFourWeeksAndAllGiftsTheCheckInBeginsAgain()
    {
        _player.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        for (var day = 0; day < 28; day++)
        {
            // Collects one day and tries the next at once. On the last day of a week, (6 + 1) % 7
            // = 0 asks for the first day of the following week, which must also wait for the jump.
            CollectDay(day % 7);
            Assert.Throws<RequestRefusedException>(() => CollectDay((day + 1) % 7));
            _test.Jump(_day);
        }
        var pushes = TakePushes("DailyCheckIn.");
        // Each of the four weeks unlocks a gift, but just the first three are followed by a new
        // line of days.
        Assert.Equal((4, 3), (pushes.Count(push => push.Contains("UnlockNextMajorReward")), pushes.Count(push => push.Contains("SetNewRewardLine"))));
        Assert.Equal("DailyCheckIn.UnlockNextMajorReward()", pushes[^1]);

        // Five gifts against four unlocks: the first is open from the start, as the claim of gift
        // 0 in the new round shows too.
        for (var gift = 0; gift < 5; gift++)
            CollectGift(gift);
        // The last claim starts a timer, and the new check-in comes a day later, not at once.
        Assert.StartsWith("DailyCheckIn.SetTimer", TakePushes("DailyCheckIn.")[^1]);
        _test.Jump(_day);
        Assert.Equal(["DailyCheckIn.SetNewDailyCheckIn(_)"], TakePushes("DailyCheckIn."));
        CollectGift(0);
        CollectDay(0);
    }

    /// <summary>
    /// Empties the whole record and returns the pushes with this prefix, so those of other features
    /// are lost for later checks.
    /// </summary>
    private string[] TakePushes(string prefix) => [.. _player.TakePushes().Where(push => push.StartsWith(prefix, StringComparison.Ordinal))];

    private void SetPoints(int points) => _player.OnServer(account => account.Get<Clubs>().SetClubPoints(0, points));

    private void AddBox(string key) => _player.OnServer(account => account.Get<SlotLootBoxes>().AddSlotLootBox(key, 0));

    private void StartUnlocking(int index) => _player.Ask<Slots.IServer.ISender>(server => server.StartUnlockingLootBox(index));

    private void Open(int index) => _player.Ask<Slots.IServer.ISender>(server => server.ConsumeRewards(index));

    private void OpenForGems(int index) => _player.Ask<Slots.IServer.ISender>(server => server.ConsumeRewardsForHard(index));

    private void WatchAd(string placementId) => _player.OnServer(account => account.Get<AdCurrency>().AddRewardToken($"token {++_ads}", placementId));

    /// <summary>
    /// Watches an ad for the skipper's placement and spends it at once. The placement comes from
    /// the last snapshot.
    /// </summary>
    private void SkipByAd()
    {
        WatchAd(_player.snapshot.slotLootBoxesAdsTimeSkipper.adsTimeSkipPlacementId);
        _player.Ask<Skipper.IServer.ISender>(server => server.SkipCurrentSlotUnlockTimeByAds());
    }

    /// <summary>
    /// Logs in and fails unless the check-in is in its available state.
    /// </summary>
    private CheckIn.ServerContext.AvailableState LogInToCheckIn() => Assert.IsType<CheckIn.ServerContext.AvailableState>(_player.LogIn().dailyCheckIn.state);

    private void CollectDay(int index) => _player.Ask<CheckIn.IServer.ISender>(server => server.CollectMinorReward(index, CheckIn.AnalyticSource.Popup));

    private void CollectGift(int index) => _player.Ask<CheckIn.IServer.ISender>(server => server.CollectMajorReward(index));
}
