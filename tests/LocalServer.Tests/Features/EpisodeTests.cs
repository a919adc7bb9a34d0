/*
 * Checks the PvE episodes and what hangs on them: rewards, bonus levels, energy, boosters and the
 * likes, treasure and pitfall events. A test usually calls GoTo to place the player on a level,
 * then Enter or End to play it, and moves the clock with Jump or JumpTo to let periods run out.
 * GoTo also marks the first visit, which starts the free energy period, so tests about tickets
 * first jump past it. The local TakePushes keeps only the PvE pushes and cuts their prefix; other
 * currencies must be read from the player.
 */
using Common.DataTypes.Pve;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;
using QuarnMobile.Network.Application;
using static Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby.MatchRequest;
using static Common.GameplayProtocols.Player.Pve.EpisodeReward.ServerContext;
using MatchType = Common.GameplayProtocols.Player.Pve.CurrentMatchSelection.ServerContext.MatchType;
using Pve = Common.GameplayProtocols.Player.Pve;

namespace LocalServer.Tests.Features;

public sealed class EpisodeTests : IDisposable
{
    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public EpisodeTests() => _player = _test.Join();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void TheModeOpensAtNinePointsAndSaysSoLast()
    {
        // The rewards and unwatched balls of the six episodes already exist before the mode opens.
        Assert.Equal((6, 6, 6), (_player.snapshot.pveEpisodeReward.rewards.Count, _player.snapshot.pveEpisodeBallsCollectionReward.rewards.Count,
            _player.snapshot.pveEpisodeBallsWatcher.unwatchedNewBalls.Count));
        _player.OnServer(account => account.Get<Clubs>().SetClubPoints(0, 8));
        // Eight points are one short of the nine that open the mode, so not a single PvE push may
        // appear.
        Assert.Empty(TakePushes());

        _player.OnServer(account => account.Get<Clubs>().SetClubPoints(0, 9));
        var pushes = TakePushes();
        // Only both ends of the list are fixed: the mode becomes available first, and its Activate
        // push closes the series after all else is in place.
        Assert.Equal(["Episodes.BecomeAvailable(_)", "EpisodesProgress.Activate(_)"], pushes[..2]);
        Assert.Equal(["CurrentMatchSelection.ChangeMatchType(Episode)", "Activity.Activate()"], pushes[^2..]);

        // Losing the points again must not close a mode that has been opened.
        _player.OnServer(account => account.Get<Clubs>().SetClubPoints(0, 0));
        Assert.Equal(Pve.Activity.ServerContext.State.Active, _player.LogIn().pveActivity.state);
    }

    [Fact]
    public void AWinPushesAllThatItBringsBeforeTheProgress()
    {
        GoTo(10);
        End(won: true, likes: 25);
        // The whole sequence is compared. The progress push must stay last, so that a client that
        // reacts to it already has the rewards, tickets, streak and event points.
        Assert.Equal(
        [
            "EpisodeReward.RewardIncreaseProgress(episode1)", "EpisodeBallsCollections.UnlockBall(episode1, episode1_ball6)",
            "EpisodeBallsWatcher.AddUnwatchedNewBall(episode1, episode1_ball6)", "EpisodeBallsCollectionReward.RewardIncreaseProgress(episode1)",
            "Boosters.ExtraAccuracy.Activity.Activate()", "Boosters.ExtraAccuracy.Tickets.Update(3)", "WinStreakBonus.ChangeStreak(1)",
            "Events.LikesEvent.UpdateProgress(25, _)", "Events.TreasureEvent.UpdateProgress(1, _)", "EpisodesProgress.UpdateProgress(_)"
        ], TakePushes());
    }

    [Fact]
    public void TheStreakCountsEarlyWinsStopsAtThreeAndALossEndsIt()
    {
        GoTo(7);
        // Select is lazy: the five levels are played only when ToArray runs in the first
        // assertion. The level number checked after it depends on that order.
        var bonusHits = new[] { true, true, true, true, false }.Select(won =>
        {
            End(won);
            return _player.OnServer(account => account.Get<PveWinStreak>().bonusHits);
        });
        Assert.Equal([0, 2, 3, 3, 0], bonusHits.ToArray());
        // Four wins lead from level 7 to 11, and the loss at the end doesn't move the player.
        Assert.Equal(11, _player.OnServer(account => account.Get<Episodes>().levelNumber));
    }

    [Fact]
    public void AFinishThatWaitsAtTheLoginIsAppliedAndEachRewardPaysOnce()
    {
        GoTo(15);
        End(won: true);
        // Level 15 ends the first episode. Until that finish is applied no level can be entered,
        // even with the energy free; the login below applies it.
        Assert.Throws<RequestRefusedException>(() => Enter(EntryFee.EnergyFreePeriod));

        var snapshot = _player.LogIn();
        Assert.Equal("episode2", Assert.IsType<Pve.EpisodesProgress.ServerContext.ActiveState>(snapshot.pveEpisodesProgress.state).currentEpisodeKey);
        Assert.True(snapshot.pveEpisodeBallsCollections.collections["episode1"].completed);
        // The finished episode's reward can be collected, the current one's is in progress and the
        // next stays locked.
        Assert.Equal(
            [Reward.State.ReadyToCollect, Reward.State.InProgress, Reward.State.Locked],
            snapshot.pveEpisodeReward.rewards.Values.Take(3).Select(reward => reward.state));

        // The ball collection and the episode card are separate rewards of the same episode, so
        // collecting one must leave the other available.
        Assert.IsType<LootBoxAppliedGood>(_player.Ask<Pve.EpisodeBallsCollectionReward.IServer.ISender, IAppliedGood>(server => server.CollectReward("episode1")));
        var gems = Assert.IsType<HardCurrencyAppliedGood>(CollectCard("episode1"));
        Assert.Equal(10, gems.newAmount - gems.previousAmount);
        Assert.Throws<RequestRefusedException>(() => CollectCard("episode1"));

        IAppliedGood CollectCard(string key) => _player.Ask<Pve.EpisodeReward.IServer.ISender, IAppliedGood>(server => server.CollectReward(key));
    }

    [Fact]
    public void ABonusLevelStandsBeforeTheThirdEpisodeWhichNeedsItsClub()
    {
        GoTo(30);
        End(won: true);
        // Here the finish is applied by request, without the login that does it in the test above.
        _player.Ask<Pve.EpisodeFinish.IServer.ISender>(server => server.ApplyEpisodeFinish());
        // Only the bonus level with index 0 is offered at this point.
        Assert.Throws<Pve.BonusLevelMatchLobby.LevelNotOfferedException>(() => RequestBonusLevel(1));
        RequestBonusLevel(0);
        Assert.Equal(MatchType.BonusLevel, _player.LogIn().pveCurrentMatchSelection.currentMatchType);

        // A request alone doesn't use up the bonus level: it is still selected after a login and
        // can be requested again. Reporting the result is what pays the 500 chips.
        RequestBonusLevel(0);
        _player.Ask<Pve.BonusLevelMatch.IServer.ISender>(server => server.WriteMatchResult(true));
        // The chips are not a PvE push, so the player's own TakePushes is used instead of the
        // filtered helper.
        Assert.Contains("SoftCurrency.Change(500)", _player.TakePushes());
        // The bonus level is done, yet the third episode still waits for club 1; unlocking the
        // club activates it and the same entry succeeds.
        Assert.Throws<RequestRefusedException>(() => Enter(EntryFee.EnergyFreePeriod));

        _player.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        Assert.Contains("Episodes.ActivateEpisode(episode3)", TakePushes());
        Enter(EntryFee.EnergyFreePeriod);

        void RequestBonusLevel(int index) => _player.Ask<Pve.BonusLevelMatchLobby.IServer.ISender>(server => server.RequestMatch(new() { bonusLevelIndex = index }));
    }

    [Fact]
    public void AfterTheLastEpisodeNoLevelIsLeftAndItsEventsEnd()
    {
        // The clubs are unlocked first, because an episode that waits for its club would end the
        // row early.
        _player.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(4));
        GoTo(90);
        End(won: true);
        _player.Ask<Pve.EpisodeFinish.IServer.ISender>(server => server.ApplyEpisodeFinish());
        Assert.Equal(["EpisodesProgress.NoMoreLevels(_)", "CurrentMatchSelection.ChangeMatchType(NoMoreLevels)"], TakePushes()[^2..]);

        Assert.IsType<Pve.Events.LikesEvent.ServerContext.InactiveState>(_player.LogIn().pveLikesEvent.state);
        // Nine days are enough for a likes event to run out and start anew, as another test here
        // shows. With no levels left it must remain inactive.
        _test.Jump(TimeSpan.FromDays(9));
        Assert.IsType<Pve.Events.LikesEvent.ServerContext.InactiveState>(_player.LogIn().pveLikesEvent.state);
    }

    /// <summary>
    /// Each row makes one wrong choice and keeps the other valid, so the exception type shows which
    /// one was refused. With isFree both periods have a minute left and tickets may not be spent;
    /// without it both ended a minute ago. AdFree is refused as an empty ticket store although ten
    /// tickets are held.
    /// </summary>
    [Theory]
    [InlineData(true, EntryFee.EnergyTickets, BoosterState.FreePeriodSelected, typeof(EnergyFreePeriodMustBeChosenException))]
    [InlineData(true, EntryFee.EnergyFreePeriod, BoosterState.TicketsSelected, typeof(BoosterTimerMustBeChosenException))]
    [InlineData(false, EntryFee.EnergyFreePeriod, BoosterState.TicketsSelected, typeof(EnergyFreePeriodNotActiveException))]
    [InlineData(false, EntryFee.EnergyTickets, BoosterState.FreePeriodSelected, typeof(BoosterTimerExpiredException))]
    [InlineData(false, EntryFee.AdFree, BoosterState.TicketsSelected, typeof(EnergyTicketsEmptyException))]
    public void ARefusedEntryTakesNothing(bool isFree, EntryFee fee, BoosterState extraHits, Type refusal)
    {
        GoTo(5);
        _player.OnServer(account => account.Get<ExtraHitsFreePeriod>().Extend(TimeSpan.FromMinutes(30)));
        _test.Jump(TimeSpan.FromMinutes(isFree ? 29 : 31));
        Assert.Throws(refusal, () => Enter(fee, extraHits));
        // The tuple is evaluated from left to right, so the login comes before the snapshot is
        // read. Both ticket counts must be untouched.
        Assert.Equal((10, 3), (_player.LogIn().pveEnergyTickets.amount, _player.snapshot.pveExtraHitsTicketsBooster.amount));
    }

    [Fact]
    public void EachKindRefusesInItsOwnNameToBeUsedWithoutTicketOrTime()
    {
        // A new player has neither tickets nor running periods, so each kind must throw; one that
        // didn't would leave a null and fail at GetType. ToHashSet runs the lazy queries while
        // still on the server.
        var refusals = _player.OnServer(account => account.All<PveTickets>().Select(tickets => Record.Exception(tickets.TakeOne))
            .Concat(account.All<FreePeriod>().Select(period => Record.Exception(period.Use))).Select(refusal => refusal!.GetType().Namespace).ToHashSet());
        // The set drops repeated namespaces, so two kinds sharing an exception namespace would
        // lower the count. A new kind of ticket or period changes this number.
        Assert.Equal(11, refusals.Count);
    }

    [Fact]
    public void EnergyIsFreeForHalfAnHourFromTheFirstVisitOn()
    {
        _player.OnServer(account => account.Get<Clubs>().SetClubPoints(0, 9));
        _test.Jump(TimeSpan.FromDays(1));
        // A day has passed since the mode opened, but the half hour begins with the visit, not
        // with the opening.
        Assert.Throws<EnergyFreePeriodNotActiveException>(() => Enter(EntryFee.EnergyFreePeriod));

        Visit();
        _test.Jump(TimeSpan.FromMinutes(29));
        // The second visit must not extend the period: at minute 29 energy is still free, and at
        // minute 30 tickets are accepted, which a running period would refuse.
        Visit();
        Enter(EntryFee.EnergyFreePeriod);
        _test.Jump(TimeSpan.FromMinutes(1));
        Enter(EntryFee.EnergyTickets);

        void Visit() => _player.Ask<Pve.ActivityMonitor.IServer.ISender>(server => server.MarkFirstVisitAsWatched());
    }

    [Fact]
    public void EnergyRechargesUpToItsMaximumAndGiftsGoBeyond()
    {
        GoTo(5);
        // Steps past the 30 minutes of free energy that GoTo started, since tickets are refused
        // while they last.
        _test.Jump(TimeSpan.FromMinutes(31));
        TakePushes();
        Assert.Equal([PveMetaBoosterType.ExtraHits], Enter(EntryFee.EnergyTickets, BoosterState.TicketsSelected).boosters);
        // Spending the first ticket below the maximum starts the recharge cycle, after both ticket
        // counts have been updated.
        Assert.Equal(["Boosters.ExtraHits.Tickets.Update(-1)", "Energy.Tickets.Update(-1)", "Energy.TicketsAutoRecharge.StartRechargeCycle(_)"], TakePushes());

        _player.OnServer(account => account.Get<PveEnergy>().Set(0));
        Assert.Throws<EnergyTicketsEmptyException>(() => Enter(EntryFee.EnergyTickets));
        TakePushes();
        // Seventeen minutes hold two full cycles and the eighteenth completes the third, so a
        // cycle takes about six minutes and its remainder carries over between updates.
        _test.Jump(TimeSpan.FromMinutes(17));
        _test.Jump(TimeSpan.FromMinutes(1));
        _player.OnServer(account => account.Get<Economy>().Grant(new PveEnergyTicketsGoodConfig(20)));
        // The gift of 20 comes on top of 3 tickets, giving 23. That is beyond the maximum of 10,
        // so the recharge stops instead of starting another cycle.
        Assert.Equal(
        [
            "Energy.Tickets.Update(2)", "Energy.TicketsAutoRecharge.StartRechargeCycle(_)",
            "Energy.Tickets.Update(1)", "Energy.TicketsAutoRecharge.StartRechargeCycle(_)",
            "Energy.Tickets.Update(20)", "Energy.TicketsAutoRecharge.StopRecharge(_)"
        ], TakePushes().Where(push => push.StartsWith("Energy.")));
        // Right after the energy has become full a purchase is quietly accepted for free; two
        // minutes later that grace is over and it is refused.
        _test.Jump(TimeSpan.FromMinutes(2));
        Assert.Throws<Pve.Energy.TicketsFullRechargeBuyer.EnergyIsFullException>(() => _player.OnServer(account => account.Get<PveEnergy>().Buy()));

        Enter(EntryFee.EnergyTickets);
        _test.Jump(TimeSpan.FromHours(1));
        // One ticket of 23 is spent, and an hour brings none back, because 22 is still above the
        // maximum.
        Assert.Equal(22, _player.LogIn().pveEnergyTickets.amount);
    }

    [Fact]
    public void ARefillIsFreeForWhoClickedBeforeHearingThatTheEnergyIsFull()
    {
        GoTo(5);
        _player.OnServer(account => account.Get<PveEnergy>().Set(9));
        var gems = _player.LogIn().hardCurrency.amount;
        // Jumps to the very moment when the tenth ticket arrives, which is where a click and the
        // refill can cross.
        JumpTo(account => account.Get<PveEnergy>().state.nextUtc!.Value);
        Refill();
        Assert.Equal((10, gems), (_player.LogIn().pveEnergyTickets.amount, _player.snapshot.hardCurrency.amount));

        _test.Jump(TimeSpan.FromMinutes(2));
        _player.OnServer(account =>
        {
            account.Get<PveEnergy>().Set(9);
            // The gift raises 9 to 14, so the energy is full without a recharge. The late purchase
            // must neither cost gems nor cut the amount back to 10.
            account.Get<Economy>().Grant(new PveEnergyTicketsGoodConfig(5));
        });
        Refill();
        Assert.Equal((14, gems), (_player.LogIn().pveEnergyTickets.amount, _player.snapshot.hardCurrency.amount));

        _test.Jump(TimeSpan.FromMinutes(2));
        Assert.Equal("Cant buy full recharge - amount is full", Assert.Throws<UnexpectedException>(Refill).Message);
        // The last purchase fails on purpose, so whatever it left in the error list is cleared
        // away.
        _test.errors.Clear();

        void Refill() => _player.Ask<Pve.Energy.TicketsFullRechargeBuyer.IServer.ISender>(server => server.Buy());
    }

    [Fact]
    public void LikesThatNobodyCollectsAreGrantedUnseen()
    {
        GoTo(2);
        End(won: true, likes: 300);
        _test.Jump(TimeSpan.FromDays(9));
        // The event has run out, so its reward can't be collected by request any more; the login
        // below shows that it was granted all the same.
        Assert.Throws<Pve.Events.LikesEvent.ProgressStoppedSoftProtocolExecption>(
            () => _player.Ask<Pve.Events.LikesEvent.IServer.ISender>(server => server.CollectReward(0)));

        var snapshot = _player.LogIn();
        Assert.Equal(2, snapshot.pveBallRemovalTicketsBooster.amount);
        // A new event is already in progress and starts from 0, so the 300 likes don't carry over.
        Assert.Equal(0, Assert.IsType<Pve.Events.LikesEvent.ServerContext.ProgressState>(snapshot.pveLikesEvent.state).progress.points);
    }

    [Fact]
    public void TheLastChestOfTheLastChanceFinishesTheTreasure()
    {
        GoTo(6);
        _player.OnServer(account => account.Get<TreasureEvent>().AddPoints(10));
        // At its end time the event still lets earned chests be collected. They are taken in
        // reverse order to show that the order is free.
        JumpTo(account => account.Get<TreasureEvent>().state.endUtc);
        TakePushes();
        _player.Ask<Pve.Events.TreasureEvent.IServer.ISender>(server => server.CollectReward(1));
        _player.Ask<Pve.Events.TreasureEvent.IServer.ISender>(server => server.CollectReward(0));
        // its rules have never been opened, and are no news any more
        Assert.True(_player.OnServer(account => account.Get<TreasureEvent>().state.isWatched));
        _player.Ask<Pve.Events.TreasureEvent.IServer.ISender>(server => server.CloseEvent());
        // Taking the second chest brings the finished state by itself; closing the event then ends
        // it and a new one begins.
        Assert.Equal(["SetRewardCollected", "SetRewardCollected", "SetFinishedState", "Finish", "SetProgressState"],
            _player.pushes.Where(push => push.name.Contains("Treasure")).Select(push => push.name.Split('.')[^1]));
    }

    [Fact]
    public void OneRaceMayStartInEachSlotAndItsTimeRunsOut()
    {
        GoTo(10);
        // Jumps to the end of the time in which the race is offered, where starting it is still
        // accepted.
        JumpTo(account => account.Get<PitfallEvent>().state.offeredUntilUtc!.Value);
        Start();
        End(won: false);
        Assert.IsType<Pve.Events.PitfallEvent.ServerContext.InactiveState>(_player.LogIn().pvePitfallEvent.state);
        // The lost race used up this slot, so a second start is refused until the next one, six
        // hours later.
        Assert.Throws<Pve.Events.PitfallEvent.ProgressStoppedSoftProtocolExecption>(Start);

        _test.Jump(TimeSpan.FromHours(6));
        Start();
        TakePushes();
        // This race is left running without a level played, so time alone has to finish it.
        _test.Jump(TimeSpan.FromHours(6));
        Assert.Contains("Events.PitfallEvent.SetFinishedState(_)", TakePushes());

        // Six levels before an episode that waits for its club, a race can't be won.
        GoTo(25);
        // Levels 25 to 30 are the six that remain before the third episode. Unlocking its club
        // adds levels behind them, and the race is offered again.
        Assert.IsType<Pve.Events.PitfallEvent.ServerContext.InactiveState>(_player.LogIn().pvePitfallEvent.state);
        _player.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        Assert.IsType<Pve.Events.PitfallEvent.ServerContext.ReadyToStartState>(_player.LogIn().pvePitfallEvent.state);

        void Start() => _player.Ask<Pve.Events.PitfallEvent.IServer.ISender>(server => server.Start());
    }

    /// <summary>
    /// Places the player at the start of a level, counted from 1 across the episodes. Marking the
    /// first visit starts the free energy period, and the login brings the snapshot up to date.
    /// </summary>
    private void GoTo(int level)
    {
        _player.OnServer(account =>
        {
            account.Get<Episodes>().PveSetEpisodesProgress($"{level}");
            account.Get<Episodes>().MarkFirstVisitAsWatched();
        });
        _player.LogIn();
    }

    /// <summary>
    /// Moves the clock by the distance between the wanted time and the server's present one; the
    /// time is read on the server at the moment of the call.
    /// </summary>
    private void JumpTo(Func<Account, DateTime> time) => _test.Jump(_player.OnServer(time) - _test.server.calendar.now);

    private void End(bool won, int likes = 0) => _player.OnServer(account => account.Get<Episodes>().End(new(won, likes)));

    /// <summary>
    /// Asks to enter the level the account is on, with the key and index taken from the server, so
    /// that a refusal can only stem from the fee, the booster or the state of the episode.
    /// </summary>
    private LevelEntry Enter(EntryFee fee, BoosterState extraHits = BoosterState.TicketsNotSelected) => _player.OnServer(account =>
    {
        var episodes = account.Get<Episodes>();
        return episodes.Enter(new()
        {
            episodeKey = episodes.episodeKey, episodeLevelIndex = episodes.levelIndex, entryFee = fee, boosters = new() { [PveMetaBoosterType.ExtraHits] = extraHits }
        });
    });

    private string[] TakePushes() => [.. _player.TakePushes().Where(push => push.StartsWith("Pve.")).Select(push => push["Pve.".Length..])];
}
