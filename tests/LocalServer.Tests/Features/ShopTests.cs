/*
 * Checks the shop's offers, slots and gifts on a local server with one player. Do runs an action
 * on one feature of the account, Pay books a purchase, and Play settles matches; paid goods are
 * handed over when a test then calls an apply or consume method. Pass moves the clock and lets the
 * account catch up, so offers start, expire and return there. Results are read from a fresh
 * snapshot or a login. Two features of the tests' own, FirstSteps and OpenedBoxes, hold offers
 * back and record opened boxes.
 */
using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.Goods;
using Bankruptcy = Common.GameplayProtocols.Player.BankruptcyOffer.ServerContext;
using Boosted = Common.GameplayProtocols.Player.CoreParametersBoostersOffer;
using CueSlot = Common.GameplayProtocols.Player.DirectCueCardBuyer.ServerContext.AvailableSlot;
using Gem = Common.GameplayProtocols.Player.HardOffer.ServerContext;
using Reminder = Common.GameplayProtocols.Player.OffersToShow;
using Starter = Common.GameplayProtocols.Player.StarterPack.ServerContext;
using Timed = Common.GameplayProtocols.Player.Offers.TimeOffers;

namespace LocalServer.Tests.Features;

/// <summary>The clock begins on Wednesday, 6 January.</summary>
public sealed class ShopTests : IDisposable
{
    /// <summary>
    /// The two nested features have to be registered here, since the tests look them up on the
    /// account like the others.
    /// </summary>
    private readonly TestServer _test = new(extraTypes: [typeof(FirstSteps), typeof(OpenedBoxes)]);
    private readonly TestPlayer _player;

    public ShopTests() => _player = _test.Join();

    /// <summary>
    /// Taken anew at each read and without a login, so it shows what the last action or Pass left.
    /// </summary>
    private Common.GameplayProtocols.Player.ClientInitializer.ServerContext snapshot => _player.OnServer(account => account.TakeSnapshot());

    public void Dispose() => _test.Dispose();

    [Fact]
    public void AnOffersClockStartsAtItsFirstSightAndOnlyThen()
    {
        Play(true, true);
        // Thirty days unseen do not use up the offer, as its clock has not started.
        Pass(days: 30);
        Assert.IsType<Starter.FirstWatchOffer>(snapshot.starterPack.offer);

        Do<StarterPack>(pack => pack.SetWatched());
        Pass(days: 1);
        // Watching again a day later must not restart the clock: the offer is gone two days after
        // the first sight, though only one day after the second.
        Do<StarterPack>(pack => pack.SetWatched());
        Pass(days: 1);
        Assert.IsType<Starter.ExpiredOffer>(snapshot.starterPack.offer);

        Assert.Throws<RequestRefusedException>(() => Do<StarterPack>(pack => pack.ApplyGoods(null)));
        Pay("starter_pack");
        // The expired offer still gives its five goods because its key was paid, and afterwards it
        // does not come back.
        Do<StarterPack>(pack => Assert.Equal(5, pack.ApplyGoods(null).Length));
        Play(true);
        Assert.IsType<Starter.InactiveOffer>(snapshot.starterPack.offer);
    }

    [Fact]
    public void OffersThatFallDueDuringTheFirstStepsStartAfterThem()
    {
        Do<FirstSteps>(steps => steps.state.isUnderWay = true);
        // Together these steps make a cue offer, the gem offer and the starter pack fall due; lost
        // matches count for this as well as won ones.
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(1));
        Do<Gems>(gems => gems.Set(0));
        Play(false, false);
        Assert.True(snapshot is { starterPack.offer: Starter.InactiveOffer, hardOffer.offer: Gem.LockedOffer, progressionOffers.activeOffers.Count: 0 });

        Do<FirstSteps>(steps => steps.state.isUnderWay = false);
        Pass(days: 0);
        Assert.True(snapshot is { starterPack.offer: Starter.FirstWatchOffer, hardOffer.offer: Gem.FirstWatchOffer, progressionOffers.activeOffers.Count: 1 });
    }

    [Theory]
    [InlineData("gems_3", 0, "chip_offer_1", 12000)]
    [InlineData("gems_4", 1, "chip_offer_2", 32500)]
    [InlineData("gems_6", 4, "chip_offer_3", 525000)]
    public void TheBankruptcyOfferGrowsWithRevenueAndClubAndKeepsItsPromise(string boughtBefore, int clubIndex, string iapKey, long chips)
    {
        Pay(boughtBefore);
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(clubIndex));
        GoBroke();
        Assert.Equal(iapKey, Assert.IsType<Bankruptcy.FirstWatchOffer>(snapshot.bankruptcyOffer.offer).iapKey);
        Do<BankruptcyOffer>(offer => offer.SetShown());
        Pay(iapKey);

        // Two days and a higher club later, the key still buys what was promised when the offer
        // was made. GoBroke empties the balance once more, so the final amount equals the chips
        // granted.
        Pass(days: 2);
        Do<ClubUnlocking>(clubs => clubs.UnlockNextClub());
        GoBroke();
        Do<BankruptcyOffer>(offer => offer.ApplyGoods(iapKey, null));

        Assert.Equal(chips, snapshot.softCurrency.amount);
    }

    [Fact]
    public void TheBankruptcyOfferIsWithdrawnUnseenAndRestsADayOnceItHasRun()
    {
        GoBroke();
        // With 200 chips the player is no longer broke, and an offer not yet shown is taken back.
        Do<Chips>(chips => chips.Set(200));
        Pass(days: 0);
        Assert.IsType<Bankruptcy.LockedOffer>(snapshot.bankruptcyOffer.offer);

        GoBroke();
        Do<BankruptcyOffer>(offer => offer.SetShown());
        // One day after being shown the offer is still at rest; another 0.1 day later the next
        // lost match brings it back.
        Pass(days: 1);
        GoBroke();
        Assert.IsType<Bankruptcy.InactiveOffer>(snapshot.bankruptcyOffer.offer);
        Pass(days: .1);
        GoBroke();
        Assert.IsType<Bankruptcy.FirstWatchOffer>(snapshot.bankruptcyOffer.offer);
    }

    [Fact]
    public void ALateGemOfferLeavesTheNextOneWaiting()
    {
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(1));
        Do<Gems>(gems => gems.Set(9));
        Play(false);
        Do<HardOffer>(offer => offer.SetWatched());
        Pay("gem_offer_1");
        Pass(days: 3.9);
        Play(false);
        Assert.IsType<Gem.InactiveOffer>(snapshot.hardOffer.offer);

        Pass(days: .2);
        Play(false);
        // The pattern "is var" matches whatever ApplyGoods returns and just gives it a name, so
        // the 0 is not reached. The late key is worth 240 gems and leaves the new offer unwatched.
        Do<HardOffer>(offer => Assert.Equal(240, offer.ApplyGoods("gem_offer_1", null) is var gems ? gems.newAmount - gems.previousAmount : 0));
        Assert.IsType<Gem.FirstWatchOffer>(snapshot.hardOffer.offer);
    }

    /// <summary>
    /// Counted from Wednesday, 6 January: 2 days later is Friday, 5 is Monday with nothing on, 26
    /// is Monday, 1 February, and 28 is Wednesday, 3 February, when two offers overlap.
    /// </summary>
    [Theory]
    [InlineData(0, "midweek")]
    [InlineData(2, "weekend")]
    [InlineData(4.5, "weekend")]
    [InlineData(5, "")]
    [InlineData(26, "new_month")]
    [InlineData(28, "midweek new_month")]
    [InlineData(29, "midweek")]
    public void OffersFollowTheCalendar(double daysLater, string running)
    {
        UnlockCalendarOffers();
        Pass(daysLater);

        Assert.Equal(running, string.Join(' ', snapshot.coreParametersBoostersOffer.activeOffers.Keys.Concat(snapshot.timeOffers.activeOffers.Keys)));
    }

    [Fact]
    public void ABoughtCalendarOfferReturnsOnlyWithItsNextDaysAndLateKeysAreHonoured()
    {
        UnlockCalendarOffers();
        Pay("linen_bundle");
        Pay("leather_bundle");
        // Buying linen closes the whole midweek offer, yet the leather key, paid while it ran, is
        // honoured a day later.
        Do<BoosterOffers>(offers => offers.ApplyOfferBundle("midweek", "linen", "click"));
        Pass(days: 1);
        Assert.Throws<Boosted.OfferIsNotActiveSoftProtocolException>(() => Do<BoosterOffers>(offers => offers.SetWatched("midweek")));
        Do<BoosterOffers>(offers => offers.ApplyOfferBundle("midweek", "leather", null));
        Assert.Equal(40, snapshot.coreParametersBoosters.boosters["leather"].count);

        Pass(days: 1);
        Pay("weekend_1");
        // Six days after the start it is Tuesday: the weekend is over but its paid item is still
        // given, and midweek runs again, unwatched.
        Pass(days: 4);
        Assert.Throws<Timed.SetWatchedFailedSoftProtocolException>(() => Do<TimeOffers>(offers => offers.SetWatched("weekend")));
        Do<TimeOffers>(offers => Assert.Equal(2, offers.ConsumeOfferItem("weekend", "friday", null).Length));
        Assert.False(snapshot.coreParametersBoostersOffer.activeOffers["midweek"].isWatched);
    }

    [Fact]
    public void MissedCueOffersReturnOneAtATime()
    {
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(3));
        Pass(days: 2);
        Pass(days: 28);
        Assert.True(_player.LogIn().progressionOffers is { activeOffers.Count: 1, expiredOffers.Count: 1 });
        // A second login must not bring the other expired offer back as well, so the same counts
        // are checked twice.
        Assert.True(_player.LogIn().progressionOffers is { activeOffers.Count: 1, expiredOffers.Count: 1 });
    }

    [Fact]
    public void AnExpiredCueOfferIsHonouredAndReturnsUntilItIsBought()
    {
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(1));
        Pay("velvet_offer");
        Pass(days: 2);
        Assert.Equal("velvet_offer", snapshot.progressionOffers.expiredOffers["velvet"].iapKey);
        Pass(days: 28);
        Assert.True(snapshot.progressionOffers is { activeOffers.Count: 1, expiredOffers.Count: 0 });
        // The offer expires a second time with its payment still unused, so what is applied next
        // is an expired offer that had already returned once.
        Pass(days: 2);

        Do<ProgressionOffers>(offers => offers.ApplyConsumedGoods("velvet", null));
        Pass(days: 28);

        Assert.Contains("VelvetCue", snapshot.cuesCollection.ownedCueKeys);
        Assert.True(snapshot.progressionOffers is { activeOffers.Count: 0, expiredOffers.Count: 0 });
    }

    [Fact]
    public void ACueThatNeedsNoMoreCardsIsNotOffered()
    {
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(1));
        Pass(days: 2);
        // With their missing cards filled up, velvet may not return after 28 days and comet may
        // not appear at club 3. The one expired offer counted below dates from club 1.
        Do<Cues>(cues => Array.ForEach(["VelvetCue", "CometCue"], cueKey => cues.AddCuePoints(cueKey, cues.GetMissingCards(cueKey))));
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(3));
        Pass(days: 28);

        Assert.True(snapshot.progressionOffers is { activeOffers.Count: 0, expiredOffers.Count: 1 });
    }

    [Theory]
    [InlineData("comet_offer", 0)]
    [InlineData("leather_bundle", 0)]
    [InlineData("weekend_3", 2)]
    [InlineData("new_month", 26)]
    public void ABoxIsOfTheClubForWhichItWasOffered(string iapKey, double daysLater)
    {
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(3));
        UnlockCalendarOffers();
        Pass(daysLater);
        (IClientGood[] goods, Action<Account> buy) = iapKey switch
        {
            "comet_offer" => (
                snapshot.progressionOffers.activeOffers["comet"].additionalRewards,
                (Action<Account>)(account => account.Get<ProgressionOffers>().ApplyConsumedGoods("comet", null))),
            "leather_bundle" => (
                [snapshot.coreParametersBoostersOffer.activeOffers["midweek"].bundles["leather"].lootBoxClientGood],
                account => account.Get<BoosterOffers>().ApplyOfferBundle("midweek", "leather", null)),
            "weekend_3" => (
                snapshot.timeOffers.activeOffers["weekend"].items["sunday"].rewards,
                account => account.Get<TimeOffers>().ConsumeOfferItem("weekend", "sunday", null)),
            _ => (
                snapshot.timeOffers.activeOffers["new_month"].items["hamper"].rewards,
                account => account.Get<TimeOffers>().ConsumeOfferItem("new_month", "hamper", null)),
        };
        // A pack is unwrapped to the box inside it, and Single demands that the chosen offer
        // promises exactly one box.
        var promised = goods.Select(good => good is LootBoxPackClientGood pack ? pack.lootBox : good).OfType<LootBoxClientGood>().Single();

        // Club 4 is unlocked between the offer and the purchase, so a box made for the current
        // club would show 4 instead of the promised club.
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(4));
        Pay(iapKey);
        _player.OnServer(buy);

        Assert.Equal([promised.clubIndex], _player.OnServer(account => account.Get<OpenedBoxes>().state.Distinct().ToArray()));
    }

    [Theory]
    [InlineData(2, 4200)]
    [InlineData(5, 42000)]
    public void AnOffersChipsAreThoseOfTheClubForWhichItWasOffered(int clubIndex, long chips)
    {
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(clubIndex));
        UnlockCalendarOffers();
        Pass(days: 2);
        Assert.Equal(chips, snapshot.timeOffers.activeOffers["weekend"].items["friday"].rewards.OfType<SoftCurrencyClientGood>().Single().amount);

        // Raises the club after the offer was made: in the first row the purchase must still pay
        // 4200 and not the 42000 of club 5.
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(5));
        Do<Chips>(balance => balance.Set(0));
        Pay("weekend_1");
        Do<TimeOffers>(offers => offers.ConsumeOfferItem("weekend", "friday", null));
        Do<Chips>(balance => Assert.Equal(chips, balance.amount));
    }

    [Fact]
    public void TheGiftIsReachedOnceAndGivenOnceEvenDuringTheFirstSteps()
    {
        Do<FirstSteps>(steps => steps.state.isUnderWay = true);
        Assert.Throws<RequestRefusedException>(() => Do<FirstIapGift>(gift => gift.ApplyConsumedGoods()));
        Pay("gems_1");
        Pay("gems_2");
        Do<FirstIapGift>(gift => gift.ApplyConsumedGoods());
        Pass(days: 0);

        Assert.Single(_player.TakePushes(), push => push.Contains("SetReached"));
        Assert.Throws<RequestRefusedException>(() => Do<FirstIapGift>(gift => gift.ApplyConsumedGoods()));
    }

    [Fact]
    public void TheReminderNamesTwoSeenOffersTheDayAfterTheyCame()
    {
        Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(5));
        Assert.IsType<Reminder.InactiveState>(_player.LogIn().offersToShow.state);
        Do<ProgressionOffers>(offers => Array.ForEach(["velvet", "comet", "regent"], offers.SetWatched));
        Assert.Empty(KeysAtLogin());
        Pass(days: 1);
        Assert.Equal(["velvet", "comet"], KeysAtLogin());

        Do<OffersToShow>(reminder => reminder.SetOfferWatched("velvet"));
        Assert.Equal(["comet"], KeysAtLogin());
        Do<OffersToShow>(reminder => reminder.SetWatched());
        Assert.Empty(KeysAtLogin());

        string[] KeysAtLogin() => (_player.LogIn().offersToShow.state as Reminder.ActiveState)?.offerKeys ?? [];
    }

    [Fact]
    public void ANewClubOpensItsCueSlotAndRaisesWhatAdsAndBoxesGive()
    {
        Play(true, true, true);
        Assert.Throws<RequestRefusedException>(() => Do<DirectCueCardBuyer>(sale => sale.Buy(1)));

        Do<ClubUnlocking>(clubs => clubs.UnlockNextClub());
        Do<DirectCueCardBuyer>(sale => sale.Buy(1));

        Assert.Equal([250, 500], snapshot.softCurrencyBuyerAdSlots.slots.Select(slot => slot.softAmount));
        Assert.All(snapshot.lootBoxesBuyer.lootBoxSales, sale => Assert.Equal(1, sale.lootBoxGood.clubIndex));
        Assert.Throws<RequestRefusedException>(() => Do<SoftCurrencyBuyerAdSlots>(ads => ads.Buy(0)));
    }

    [Fact]
    public void TheShopSellsNoMoreCardsThanTheCueCanUseAndCallsOnlyOnceNoneAreLeft()
    {
        Play(true, true, true);
        Do<Gems>(gems => gems.Set(100));
        var cueKey = Assert.IsType<CueSlot.InStockCueOffer>(GetOffer()).cueKey;
        _player.TakePushes();
        // Leaves seven cards to go, so the slot needs no refresh yet. Two purchases then use up
        // the need, and the slot reports maxOut.
        Do<Cues>(cues => cues.AddCuePoints(cueKey, cues.GetMissingCards(cueKey) - 7));
        Do<DirectCueCardBuyer>(sale => sale.CatchUp());
        Assert.DoesNotContain(_player.TakePushes(), push => push.Contains("RefreshSlot"));

        Do<DirectCueCardBuyer>(sale => sale.Buy(0));
        Assert.Equal(1, Assert.IsType<CueSlot.InStockCueOffer>(GetOffer()).stepsLeft);
        Do<DirectCueCardBuyer>(sale => sale.Buy(0));
        Assert.True(Assert.IsType<CueSlot.OutOfStockCueOffer>(GetOffer()).maxOut);

        CueSlot.BaseCueOffer GetOffer() => Assert.IsType<CueSlot>(snapshot.directCueCardBuyer.activeState!.slots[0]).cueOffer!;
    }

    [Fact]
    public void NoAdPaysMoreThanThePacksForGems()
    {
        long[] packs = [1000, 4200, 11000, 30000];
        // Each number is the factor for the club at its index: club 4 multiplies by 5, giving
        // packs of 5000, 21000, 55000 and 150000, and no ad there may pay more than 5000.
        Assert.All([1, 1, 1, 2, 5, 10], (times, clubIndex) =>
        {
            Do<ClubUnlocking>(clubs => clubs.ForceUnlockClub(clubIndex));
            Assert.Equal(packs.Select(chips => chips * times), snapshot.softCurrencyBuyerHardSlots.slots.Select(slot => slot.softAmount));
            Assert.All(snapshot.softCurrencyBuyerAdSlots.slots, slot => Assert.InRange(slot.softAmount, 1, packs[0] * times));
        });
    }

    private void Do<T>(Action<T> action) where T : Feature => _player.OnServer(account => action(account.Get<T>()));

    private void Play(params bool[] wins) => Do<ClubMatches>(matches => Array.ForEach(wins, isWon => matches.Settle(0, new(isWon))));

    /// <summary>
    /// A new Guid for each call keeps two payments for the same key apart. The key then waits in
    /// the account until a feature applies it.
    /// </summary>
    private void Pay(string iapKey) => Do<IapCurrency>(store => store.BuyWithTestStore(iapKey, $"{Guid.NewGuid()}", "TestStoreReceipt"));

    /// <summary>
    /// CatchUp has to follow the jump, as it is where the account deals with what fell due. Tests
    /// call this with 0 days for that step alone.
    /// </summary>
    private void Pass(double days)
    {
        _test.clock.Jump(TimeSpan.FromDays(days));
        _player.OnServer(account => account.CatchUp());
    }

    /// <summary>
    /// The balance is emptied first, so that the match is lost with nothing left, the situation in
    /// which the bankruptcy offer is expected.
    /// </summary>
    private void GoBroke()
    {
        Do<Chips>(chips => chips.Set(0));
        Play(false);
    }

    /// <summary>
    /// Opens the booster slot and settles five matches, which together let the calendar offers
    /// appear; lost matches are enough. Tests call it before moving to the wanted day.
    /// </summary>
    private void UnlockCalendarOffers()
    {
        Do<Boosters>(boosters => boosters.state.isSlotOpen = true);
        Play(false, false, false, false, false);
    }

    /// <summary>The club of each.</summary>
    public sealed class OpenedBoxes : Feature<List<int>>, IHears<LootBoxOpened>
    {
        public void On(LootBoxOpened opened) => state.Add(opened.clubIndex);
    }

    /// <summary>
    /// Offers are held back while isUnderWay is set. Tests switch it directly through state, and
    /// offers that fell due meanwhile start at the CatchUp after it is cleared.
    /// </summary>
    public sealed class FirstSteps : Feature<FirstSteps.State>, IHoldsBack<IOffer>
    {
        public bool isHoldingBack => state.isUnderWay;

        public sealed class State
        {
            public bool isUnderWay;
        }
    }
}
