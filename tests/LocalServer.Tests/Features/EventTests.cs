/*
 * Checks the timed events: the bull's eye, the win streak with its matches and letters, the
 * missions that count them, and the brawl with its board. The table and run properties log in anew
 * on each read, and a login can itself end an open attempt or apply a finished match, so where
 * they are read matters. Matches are settled by restarting the server and, where a result is
 * wanted, writing a report into the stored match before the player returns. Expected times count
 * from the Wednesday morning on which the clock starts.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player;
using QuarnMobile.MathHelpers;
using Brawl = Common.GameplayProtocols.Player.VipBrawl.Facade;
using Eye = Common.GameplayProtocols.Player.BullsEye;
using Finder = Common.GameplayProtocols.Player.MatchFinder;
using Letters = Common.GameplayProtocols.Player.FinishedWinStreaks;
using Streak = Common.GameplayProtocols.Player.WinStreakCore;
using Tasks = Common.GameplayProtocols.Player.Missions.ServerContext;

namespace LocalServer.Tests.Features;

/// <summary>The clock starts on a Wednesday at ten, in the first day of a win streak.</summary>
public sealed class EventTests : IDisposable
{
    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public EventTests() => _player = Join();

    /// <summary>
    /// Each read is a new login, which turns an attempt still open into a miss. Read it only after
    /// the attempt has been reported, or when the miss is what the test wants.
    /// </summary>
    private Eye.AvailableServerStateContext.TableProgress table => ((Eye.AvailableServerStateContext)_player.LogIn().bullsEye.serverStateContext).tableProgress!;
    /// <summary>
    /// Also a new login on each read, so a value kept in a variable, such as the first run, doesn't
    /// follow later changes.
    /// </summary>
    private Streak.ServerContext.ActiveState run => (Streak.ServerContext.ActiveState)_player.LogIn().winStreakCore.currentState;

    public void Dispose() => _test.Dispose();

    [Fact]
    public void AnAttemptThatIsNeverReportedIsAMiss()
    {
        _player.Ask<Eye.IServer.ISender>(eye => eye.StartFreeAttempt());

        // Reading the table logs in and so abandons the open attempt. The table moves on to its
        // paid stage, and a report that arrives afterwards is refused.
        Assert.IsType<Eye.AvailableServerStateContext.PaidRewards>(table.rewards);
        Assert.Throws<RequestRefusedException>(() => Report(ring: 4));
    }

    /// <summary>
    /// The table has five rings, 0 to 4. The rows try one below, one above, and ring 2, which has
    /// been hit before.
    /// </summary>
    [Theory]
    [InlineData(-1)]
    [InlineData(5)]
    [InlineData(2)]
    public void OnlyARingOfTheTableCanBeHitAndAPartlyWonTableOutlastsTheDay(int ring)
    {
        _player.OnServer(account => account.Get<BullsEyePaidTokens>().Set(2));
        // A paid attempt is refused as long as the free one has not been taken.
        Assert.Throws<RequestRefusedException>(() => _player.Ask<Eye.IServer.ISender>(eye => eye.StartPaidAttempt()));
        _player.Ask<Eye.IServer.ISender>(eye => eye.StartFreeAttempt());
        Report(ring: 0);
        _player.Ask<Eye.IServer.ISender>(eye => eye.StartPaidAttempt());
        Report(ring: 2);
        _player.Ask<Eye.IServer.ISender>(eye => eye.StartPaidAttempt());

        Assert.Throws<RequestRefusedException>(() => Report(ring));
        // Fourteen hours after ten in the morning is midnight, the start of the next day.
        _test.Jump(TimeSpan.FromHours(14));
        // Reading the table ends the open attempt as a miss, so only the paid hit on ring 2 is
        // marked. The free hit on ring 0 isn't among these flags.
        Assert.Equal([false, false, true, false, false], ((Eye.AvailableServerStateContext.PaidRewards)table.rewards).collected);
        Assert.Equal(1, _player.snapshot.bullsEyeFreeTokens.tokensAmount);
        // The two hits, one free and one paid, come as deferred rewards because their day is over;
        // the ordinary way to consume them is closed.
        Assert.Equal(2, _player.Ask((Eye.IServer.ISender eye) => eye.ConsumeDeferredRewards()).Length);
        Assert.Throws<RequestRefusedException>(() => _player.Ask((Eye.IServer.ISender eye) => eye.ConsumeRewards()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AShotAtTheBullsEyeIsMissedByWhoLeavesAndTakenAgainIfTheServerDied(bool hasDied)
    {
        _player.OnServer(account => account.Get<BullsEyePaidTokens>().Set(1));
        _player.Ask<Eye.IServer.ISender>(eye => eye.StartFreeAttempt());
        Break();
        Assert.Equal(hasDied ? 1 : 0, _player.snapshot.bullsEyeFreeTokens.tokensAmount);
        // The returned free token has to be used up first, since a paid attempt is refused while
        // one is left.
        if (hasDied)
        {
            _player.Ask<Eye.IServer.ISender>(eye => eye.StartFreeAttempt());
            Report(ring: 0);
        }
        _player.Ask<Eye.IServer.ISender>(eye => eye.StartPaidAttempt());
        Break();
        Assert.Equal(hasDied ? 1 : 0, _player.snapshot.bullsEyePaidTokens.tokensAmount);

        // Both cases end in a login. With a restart before it the attempt's token comes back,
        // without one it stays spent.
        void Break()
        {
            if (hasDied)
                _test.Restart();
            _player.LogIn();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ACancellationEndsTheSearchEvenIfItComesFirst(bool comesFirst)
    {
        var key = run.scheduleKey;
        var token = _player.Ask((Streak.IServer.ISender streak) => streak.StartPvpMatch(key));
        // A cancellation sent before the search request must be remembered and applied to the
        // search that follows.
        if (comesFirst)
            Cancel();
        _player.Ask<Finder.IServer.ISender>(finder => finder.SendSearchRequest(token));
        // The result is requested through the connection without waiting for it, so that the
        // cancellation can be sent meanwhile. It goes through the parallel interface for the same
        // reason.
        var searching = _player.connection.GetSender<Finder.IServer.ISender>().AwaitSearchResult();
        _test.Wait(1);
        if (!comesFirst)
            Cancel();

        Assert.IsType<Finder.CancelResult>(_test.Await(searching));
        // The search found no match, so the one the streak had begun is closed without costing any
        // of the three lives.
        _player.Ask<Streak.IServer.ISender>(streak => streak.FinishMissingMatch());
        Assert.Equal((3, null), (run.currentLives, _player.snapshot.winStreakCore.currentMatch));

        void Cancel() => _player.Ask<Finder.IParallelServer.ISender>(finder => finder.RequestSearchCancellation());
    }

    [Fact]
    public void ALossCannotBeShakenOffAndAMatchThatDiesCostsNothing()
    {
        FindStreakMatch();
        // There is a match, so declaring it missing must not get rid of it; the login still shows
        // it.
        _player.Ask<Streak.IServer.ISender>(streak => streak.FinishMissingMatch());
        _player.Ask<Streak.IServer.ISender>(streak => streak.NotifyCluster());
        Assert.NotNull(_player.LogIn().matchFinder.matchInfo);

        // The restart ends the match without a report, which makes it a cancelled one: the lives
        // stay at 3.
        _test.Restart();
        _player.LogIn();
        Assert.IsType<Streak.CancelledMatchResult>(_player.Ask((Streak.IServer.ISender streak) => streak.ApplyMatchResult()));
        _player.Ask<Streak.IServer.ISender>(streak => streak.NotifyCluster());
        Assert.Equal(3, run.currentLives);

        FindStreakMatch();
        _test.Restart();
        // The report is written into the stored match, as if it had ended in a loss before the
        // player came back.
        _player.OnServer(account => account.Get<MatchFinder>().state.match!.report = new(isWon: false) { pottedBalls = 3 });
        _player.LogIn();
        _player.Ask<Streak.IServer.ISender>(streak => streak.NotifyCluster());
        Assert.Equal(2, run.currentLives);
        // One match in total: the cancelled one isn't counted in the statistics either.
        Assert.True(_player.snapshot.stats is { totalMatches: 1, ballsPotted: 3 });
    }

    [Fact]
    public void WhoLeavesBetweenTheEndAndItsResultHasItCountedAtOnce()
    {
        FindStreakMatch();
        _test.Restart();
        _player.OnServer(account => account.Get<MatchFinder>().state.match!.report = new(isWon: false));
        // The first login still shows the finished match. Leaving again without asking for its
        // result applies it, so the second login finds no match and one life less.
        Assert.NotNull(_player.LogIn().matchFinder.matchInfo);
        Assert.Null(_player.LogIn().matchFinder.matchInfo);
        Assert.Equal(2, run.currentLives);
    }

    [Fact]
    public void LivesGetDearerAndAreSoldOnlyToThoseWithout()
    {
        var key = run.scheduleKey;
        _player.OnServer(account => account.Get<Gems>().Set(100));
        // Lives can't be bought while any are left; the loop therefore sets them to 0 before each
        // purchase.
        Assert.Throws<RequestRefusedException>(Buy);
        for (var life = 0; life < 4; life++)
        {
            _player.OnServer(account => account.Get<WinStreak>().state.run!.lives = 0);
            Assert.Throws<Streak.EventIsNotActiveSoftProtocolException>(() => _player.Ask((Streak.IServer.ISender streak) => streak.StartPvpMatch(key)));
            Buy();
        }

        // The price rises from 10 to 15 to 20 gems and then stays there, which leaves 35 of the
        // 100.
        Assert.Equal(100 - 10 - 15 - 20 - 20, _player.LogIn().hardCurrency.amount);
        _test.Jump(TimeSpan.FromDays(2));
        // The key belongs to a run that is over after two days, and a purchase for it must not
        // reach the new run.
        Assert.Throws<Streak.WrongWinStreakSoftProtocolException>(Buy);

        void Buy() => _player.Ask<Streak.IServer.ISender>(streak => streak.PurchaseLife(key));
    }

    [Fact]
    public void WhatARunLeavesWaitsAWeekInALetter()
    {
        var first = run;
        // Stages count from 0, so three wins reach stages 0, 1 and 2. Stage 1 is collected here;
        // asking for it again or for stage 3 is refused.
        _player.OnServer(account => account.Get<WinStreak>().state.run!.wins = 3);
        _player.Ask((Streak.IServer.ISender streak) => streak.CollectStageReward(first.scheduleKey, 1));
        foreach (var stage in (int[])[1, 3])
            Assert.Throws<RequestRefusedException>(() => _player.Ask((Streak.IServer.ISender streak) => streak.CollectStageReward(first.scheduleKey, stage)));
        _player.TakePushes();

        // The first jump ends at half past eleven on Thursday, when the run has closed but the
        // next has not begun; an hour later a new key is in place.
        _test.Jump(TimeSpan.FromHours(25.5));
        Assert.Single(_player.pushes, push => push.name.EndsWith("Deactivate"));
        _test.Jump(TimeSpan.FromHours(1));
        Assert.NotEqual(first.winStreakKey, run.winStreakKey);
        var letter = Assert.Single(_player.snapshot.finishedWinStreaks.finishedWinStreaks);
        // Stages 0 and 2 were reached but not collected, so the letter holds two goods.
        Assert.Equal(2, letter.goods.Length);

        _test.Jump(TimeSpan.FromDays(7));
        Assert.Throws<Letters.WinStreakExpiredException>(() => _player.Ask((Letters.IServer.ISender letters) => letters.Consume(letter.winStreakId)));
    }

    [Fact]
    public void WhatARunAndASeasonLeaveIsStillInTheMailAfterALongAbsence()
    {
        _player.OnServer(account => account.Get<WinStreak>().state.run!.wins = 1);
        // Seventy days are much longer than the week a letter waits, yet what the run and the
        // season left must still be there at the first login.
        _test.Jump(TimeSpan.FromDays(70));
        var snapshot = _player.LogIn();
        Assert.Single(Assert.Single(snapshot.finishedWinStreaks.finishedWinStreaks).goods);
        Assert.Single(Assert.Single(snapshot.finishedSeasons.finishedSeasons.Values).goods);
    }

    [Fact]
    public void TheEventsHaveMissionsAndCountForThem()
    {
        Type[] kinds =
        [
            typeof(Tasks.CollectBullsEyeRewardClientMission), typeof(Tasks.WinStreakEventPlayMatchesClientMission), typeof(Tasks.WinStreakEventCompletedClientMission)
        ];
        // Draws missions until all three kinds have turned up, then returns the keys of just
        // those. The count serves as a unique key because the list was emptied first.
        var drawn = _player.OnServer(account =>
        {
            var missions = account.Get<Missions>().state.active!.missions;
            missions.Clear();
            while (!kinds.All(kind => missions.Values.Any(kind.IsInstanceOfType)))
                missions.Add($"{missions.Count}", account.Get<MissionDraw>().Draw(MissionDifficulty.Hard, missions.Values));
            // One win short of the last stage, so that the single match below both plays and
            // completes the run.
            account.Get<WinStreak>().state.run!.wins = account.server.content.Get<WinStreak.Config>().stages.Length - 1;
            // ToList fixes the keys now; a lazy query would look at the missions again after the
            // events have changed them.
            return missions.Keys.Where(key => kinds.Contains(missions[key].GetType())).ToList();
        });

        _player.Ask<Eye.IServer.ISender>(eye => eye.StartFreeAttempt());
        Report(ring: 0);
        _player.Ask((Eye.IServer.ISender eye) => eye.ConsumeRewards());
        FindStreakMatch();
        _test.Restart();
        _player.OnServer(account => account.Get<MatchFinder>().state.match!.report = new(isWon: true));
        _player.LogIn();
        _player.Ask((Streak.IServer.ISender streak) => streak.ApplyMatchResult());

        var left = _player.LogIn().missions.activeState!.missions;
        // A drawn mission either has advanced by exactly one or is gone from the list. The key is
        // passed as the message, to name the mission that failed.
        Assert.All(drawn, key => Assert.True(!left.TryGetValue(key, out var mission) || GoalsRetriever.Retrieve<int>(mission.rawGoal).currentValue == 1, key));
    }

    [Fact]
    public void TheBoardHoldsAllButThePlayerAndTiesGoToWhoeverWasFirst()
    {
        var rival = Join();
        // Both reach 30 wins, the rival a minute earlier, so the rival must lead and the player
        // come second.
        foreach (var holder in (TestPlayer[])[rival, _player])
        {
            BuyPass(holder);
            holder.OnServer(account => account.Get<VipBrawl>().AddVipBrawlProgress("Event01", 30));
            _test.Jump(TimeSpan.FromMinutes(1));
        }

        var early = GetBoard();
        Assert.Equal((50, 2, 30), (early.topPlayers.Length, early.currentPlayer!.placeNumber, early.topPlayers[0].winsCount));

        _test.Jump(TimeSpan.FromDays(6));
        // The rival takes the result and buys a pass again before the player looks, which must not
        // alter the board the player still has to settle.
        Assert.IsType<Brawl.ParticipatedResult>(rival.Ask((Brawl.IServer.ISender brawl) => brawl.ApplyEventResult()));
        BuyPass(rival);
        var final = GetBoard().topPlayers;
        Assert.Equal((25, 10), (final[1].winsCount, final[10].winsCount));
        // The rival at the top is skipped; the others are bots, matched by nickname. Their wins
        // may grow until the end but never shrink.
        Assert.All(early.topPlayers.Skip(1), bot => Assert.True(bot.winsCount <= final.Single(same => same.nickname.text == bot.nickname.text).winsCount));
        Assert.Equal("Crown_Gold", ((Brawl.ParticipatedResult)TakeResult()).crownAppliedGood!.crownKey);
        // The result can be taken once; asking again is answered as if the player had not taken
        // part.
        Assert.IsType<Brawl.NotParticipatedResult>(TakeResult());
    }

    [Fact]
    public void AResultIsOverdueAfterTheNextBrawlAndALatePassIsKept()
    {
        BuyPass(_player);
        // Five days and 31 minutes after the start is Monday, when the brawl is over and being
        // summed up.
        _test.Jump(TimeSpan.FromHours(120.5) + TimeSpan.FromMinutes(1));
        Pay(_player);
        Assert.IsType<Brawl.ServerContext.SummingUpStateInfo>(_player.LogIn().vipBrawlFacade.state);
        // The pass bought too late is taken out of the purchases at login and kept for the next
        // brawl, where it shows as purchased once the old result has been taken.
        Assert.Empty(_player.snapshot.iapCurrency.iapKeys);
        Assert.Throws<Brawl.EventIsNotActiveSoftProtocolException>(GetBoard);

        _test.Jump(TimeSpan.FromDays(8));
        Assert.IsType<Brawl.OverdueParticipatedResult>(TakeResult());
        Assert.True(((Brawl.ServerContext.ActiveStateInfo)_player.LogIn().vipBrawlFacade.state!).isPassPurchased);
    }

    [Fact]
    public void TheBrawlAsksForAPassAndABoosterAndALostConnectionEndsItsSearch()
    {
        // A start needs both things: it is refused without a pass, and again with a pass but
        // without a chosen booster.
        Assert.Throws<Brawl.EventIsNotActiveSoftProtocolException>(Start);
        BuyPass(_player);
        Assert.Throws<Brawl.EventIsNotActiveSoftProtocolException>(Start);
        _player.OnServer(account =>
        {
            account.Get<Economy>().Grant(new CoreParametersBoosterGoodConfig("linen", 1));
            account.Get<Deck>().state.coreParametersBoosterKey = "linen";
        });
        var token = Start();
        _player.Ask<Finder.IServer.ISender>(finder => finder.SendSearchRequest(token));

        // The snapshot of the new login still shows the search, but the lost connection has ended
        // it, so waiting for the result yields a cancellation.
        Assert.NotNull(_player.LogIn().matchFinder.searchInfo);
        Assert.IsType<Finder.CancelResult>(_player.Ask((Finder.IServer.ISender finder) => finder.AwaitSearchResult()));

        string Start() => _player.Ask((Brawl.IServer.ISender brawl) => brawl.StartMatch());
    }

    /// <summary>
    /// Records the purchase without using it; BuyPass also applies it through the protocol.
    /// </summary>
    private static void Pay(TestPlayer player) => player.OnServer(account => account.Get<IapCurrency>().state.keys.Add("brawl_pass"));

    private static void BuyPass(TestPlayer player)
    {
        Pay(player);
        player.Ask<Brawl.IServer.ISender>(brawl => brawl.ApplyPurchase());
    }

    /// <summary>
    /// Writes the points straight into the account and logs in again, so that the snapshot reflects
    /// them before a test begins.
    /// </summary>
    private TestPlayer Join()
    {
        var player = _test.Join();
        player.OnServer(account => account.Get<GeneralProgressRewards>().state.highestPoints = 70);
        player.LogIn();
        return player;
    }

    private void Report(int ring) => _player.Ask<Eye.IServer.ISender>(eye => eye.ApplyAttemptResult(new Eye.SuccessAttemptResult { knockedOutIndex = ring }));

    /// <summary>
    /// The key is read before the match starts, since reading run logs in. The search must succeed,
    /// and the match is left open for the test to end.
    /// </summary>
    private void FindStreakMatch()
    {
        var key = run.scheduleKey;
        var token = _player.Ask((Streak.IServer.ISender streak) => streak.StartPvpMatch(key));
        _player.Ask<Finder.IServer.ISender>(finder => finder.SendSearchRequest(token));
        Assert.IsType<Finder.SuccessResult>(_player.Ask((Finder.IServer.ISender finder) => finder.AwaitSearchResult()));
    }

    private Brawl.LeaderboardData GetBoard() => _player.Ask((Brawl.IServer.ISender brawl) => brawl.GetLeaderboardData());

    private Brawl.BaseEventResult TakeResult() => _player.Ask((Brawl.IServer.ISender brawl) => brawl.ApplyEventResult());
}
