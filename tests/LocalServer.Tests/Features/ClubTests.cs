/*
 * Follows club matches from the stake to the result, with the features that hang on them: points,
 * charges, search, unlocking, rewards, bonus, hints and potted balls. Start must come before
 * Finish, which closes the match; Play does both. SetPoints and OnServer prepare the account
 * directly, bypassing the protocols. Results are read from the answer, from the pushes since the
 * last TakePushes, or from the snapshot of a new LogIn, which itself settles a match left open.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.ClubMatch;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.ClubMatch.MatchResultClientContext;
using static Common.GameplayProtocols.Player.PottedBallsReward.ServerContext;
using Bonus = Common.GameplayProtocols.Player.AdsWinnerSoftBonus;
using Potted = Common.GameplayProtocols.Player.PottedBallsReward;
using Rewards = Common.GameplayProtocols.Player.ClubMaxProgressRewards;
using Search = Common.GameplayProtocols.Player.Matchmaking;
using Unlocking = Common.GameplayProtocols.Player.ClubUnlocking;

namespace LocalServer.Tests.Features;

public sealed class ClubTests : IDisposable
{
    private const string Harbour = "HarbourCue";

    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public ClubTests() => _player = _test.Join();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void AWinIsPaidOnceAndEverythingIsPushedBeforeTheAnswer()
    {
        Start();
        // Takes the push of the stake, so that only those of the result remain below.
        Assert.Equal(["SoftCurrency.Change(-100)"], _player.TakePushes());
        var result = Finish(isWin: true);
        // The order counts. The pushes are taken as soon as Finish returns, without a further
        // wait, so one sent after the answer could be missed and fail the test.
        string[] pushes =
        [
            "SoftCurrency.Change(200)", "Clubs.AddPoints(0, 5)", "AccountProgress.UpdateProgress(_)", "Stats.ReportMatchWon(7, 200, False)",
            "ClubMatchCounter.ReportClubMatchFinished()", "AdsWinnerSoftBonus.Activate(_)"
        ];
        // other features add their own
        Assert.Equal(pushes, _player.TakePushes().Where(pushes.Contains));
        Assert.Equal(
            (200, 5, 50),
            (result.playerReward.softCurrencyReward, result.playerReward.clubPointsDiff, result.playerReward.accountProgressReward!.appliedGood!.experience));
        Assert.Equal((0, -1), (result.opponentReward.softCurrencyReward, result.opponentReward.clubPointsDiff));
        // The match is closed by the first result, so a repeated one can't be paid again.
        Assert.Throws<RequestRefusedException>(() => Finish(isWin: true));
    }

    /// <summary>
    /// A win is worth 5 points and a loss costs 1, within 0 to 40. The answer reports the real
    /// change: from 38 a win gives 2, from 40 nothing, and from 0 a loss takes nothing.
    /// </summary>
    [Theory]
    [InlineData(0, false, 0)]
    [InlineData(3, false, -1)]
    [InlineData(38, true, 2)]
    [InlineData(40, true, 0)]
    public void PointsStayBetweenEmptyAndFull(int points, bool isWin, int change)
    {
        SetPoints(points);
        Assert.Equal(change, Play(isWin).playerReward.clubPointsDiff);
        Assert.Equal([points + change], _player.LogIn().clubs.clubPoints);
    }

    [Fact]
    public void MissingChipsAreBoughtWithGemsAndWithoutThemNoMatchStarts()
    {
        Assert.Throws<RequestRefusedException>(() => Start(clubIndex: 1));
        // The stake is 100, so 50 chips are missing and paid for in gems; the chips end at 0. With
        // no gems left either, the next start is refused.
        _player.OnServer(account => account.Get<Chips>().Set(50));
        Start();
        Assert.True(_player.OnServer(account => account.Get<Chips>().amount == 0 && account.Get<Gems>().amount < 30));
        _player.OnServer(account => account.Get<Gems>().Set(0));
        Assert.Throws<RequestRefusedException>(() => Start());
    }

    [Fact]
    public void AMatchLeftOpenIsLostOnce()
    {
        SetPoints(10);
        Start();
        // Starting again loses the match still open, and the first login loses this one. Two
        // stakes of 100 leave 1800 of 2000 chips, and two lost points leave 8 of 10. The second
        // login must find nothing more to settle.
        Start();
        _player.LogIn();
        var snapshot = _player.LogIn();
        Assert.Equal(
            (1800, 8, 2, 2),
            (snapshot.softCurrency.amount, snapshot.clubs.clubPoints[0], snapshot.stats.totalMatches, snapshot.clubMatchCounter.matchesFinished));
        Assert.Null(snapshot.matchmaking.matchInfo);
        Assert.Throws<RequestRefusedException>(() => Finish(isWin: true));
    }

    [Fact]
    public void AMatchThatDiedWithTheServerIsPaidBack()
    {
        Start();
        // Unlike a match left open on a running server, this one gives the stake back and isn't
        // counted.
        _test.Restart();
        var snapshot = _player.LogIn();
        Assert.Equal((2000, 0), (snapshot.softCurrency.amount, snapshot.stats.totalMatches));
    }

    [Fact]
    public void NoMatchPotsMoreThanATableHolds()
    {
        Start();
        // The refusal leaves the match open, so the next Finish succeeds without a new Start, and
        // only its 7 balls are counted.
        Assert.Throws<RequestRefusedException>(() => Finish(isWin: true, pottedBalls: int.MaxValue));
        Finish(isWin: true);
        Assert.Equal(7, _player.LogIn().stats.ballsPotted);
    }

    [Fact]
    public void ChargesAreBookedFromTheHistory()
    {
        // One charge and 125 chips: the stake leaves 25, so the history below has little to pay
        // for charging with.
        _player.OnServer(account =>
        {
            account.Get<Economy>().Grant(new CueGoodConfig(Harbour, 1));
            account.Get<Deck>().SelectCue(Harbour);
            account.Get<CueCharges>().state[Harbour].value = 1;
            account.Get<Chips>().Set(125);
        });
        Start();
        var hit = new HitHistoryTriggerAction();
        var result = Finish(isWin: true, hit, hit, new SetAutoChargeUpHistoryTriggerAction { isAutoChargeUp = true }, hit, new ChargeUpHistoryTriggerAction());
        var snapshot = _player.LogIn();
        var charge = snapshot.cueCharges.charges[Harbour];
        // Apart from the reward, 5 of the 25 chips remain, so 20 went on charging. The switch to
        // automatic charging is kept from the history too.
        Assert.Equal((49, true, 5 + result.playerReward.softCurrencyReward), (charge.value, charge.isAutoChargeUp, snapshot.softCurrency.amount));
    }

    [Fact]
    public void ASearchTimesOutOrIsCancelledAndCostsNothing()
    {
        // The sender is used directly because Ask would wait for the search to end, and the
        // cancellation must arrive while it is still running. That request goes through the
        // parallel protocol.
        var search = _player.connection.GetSender<Search.IServer.ISender>();
        var cancelled = search.FindMatch(new());
        _test.Wait(1);
        _player.Ask<Search.IParallelServer.ISender>(server => server.RequestSearchCancellation());
        Assert.IsType<Search.CancelResult>(_test.Await(cancelled));
        Assert.IsType<Search.TimeoutResult>(_test.Await(search.FindMatch(new())));
        // This search comes back as cancelled though nobody asked for it, unlike the one before,
        // which runs until it times out.
        Assert.IsType<Search.CancelResult>(_test.Await(search.FindMatch(new() { clubIndex = 1 })));
        // No push means that no stake was taken.
        Assert.Empty(_player.TakePushes());
    }

    [Fact]
    public void AClubWaitsForBothConditionsAndOpensOnce()
    {
        Assert.Equal(1, _player.snapshot.clubUnlocking.cuesCollectionLevelConditionWatchedMaxClubIndex);
        // 19 points offer no club yet; at 40 it is pushed as unlockable.
        SetPoints(19);
        Assert.Null(_player.LogIn().clubUnlocking.unlockableClub);
        SetPoints(40);
        Assert.Contains("ClubUnlocking.UnlockableClubSet(_)", _player.TakePushes());
        Unlock();
        // The second call must be harmless: the list below holds each push once.
        Unlock();
        Assert.Equal(
            ["Clubs.UnlockNextClub()", "ClubUnlocking.UnlockableClubReset()"],
            _player.TakePushes().Where(push => push.StartsWith("Club", StringComparison.Ordinal)));

        // The points of club 1 alone are not enough for the next club; it is offered only when the
        // cue collection has gained its points as well.
        SetPoints(20, clubIndex: 1);
        Assert.Null(_player.LogIn().clubUnlocking.unlockableClub);
        _player.OnServer(account => account.Get<CuesCollectionProgression>().AddPoints(10));
        Assert.Contains("ClubUnlocking.UnlockableClubSet(_)", _player.TakePushes());
        Assert.All(_player.snapshot.clubUnlocking.droppableCues.Values, Assert.NotEmpty);

        void Unlock() => _player.Ask<Unlocking.IServer.ISender>(server => server.SetClubUnlocked());
    }

    [Fact]
    public void WatchedMarksOnlyRise()
    {
        _player.Ask<Unlocking.IServer.ISender>(server => server.SetRatingConditionWatchedMaxClubIndex(2));
        // The lower mark is ignored and answered with the kept one, so 2 is pushed both times.
        _player.Ask<Unlocking.IServer.ISender>(server => server.SetRatingConditionWatchedMaxClubIndex(1));
        Assert.Equal(Enumerable.Repeat("ClubUnlocking.SetRatingConditionWatchedMaxClubIndex(2)", 2), _player.TakePushes());
    }

    [Fact]
    public void AClubsAvatarIsGivenOnce()
    {
        Assert.Throws<RequestRefusedException>(Collect);
        SetPoints(40);
        Assert.True(Assert.IsType<AvatarAppliedGood>(Assert.Single(Collect())).isNew);
        // Drops below full and fills the club again. No pushes were taken since the first time, so
        // the single one expected covers both, and the avatar can't be collected again.
        SetPoints(39);
        SetPoints(40);
        Assert.Single(_player.TakePushes(), "ClubMaxProgressRewards.RewardsReached(0)");
        Assert.Throws<RequestRefusedException>(Collect);

        IAppliedGood[] Collect() => _player.Ask((Rewards.IServer.ISender server) => server.Collect(0));
    }

    [Fact]
    public void TheWinnersBonusNeedsAnAdAndOutlivesALoginOnlyWithOne()
    {
        Play(isWin: true);
        // Without a reward token the bonus can't be applied, and the login that follows drops it.
        Assert.Throws<RequestRefusedException>(Apply);
        Assert.IsType<Bonus.InactiveContext>(_player.LogIn().adsWinnerSoftBonus.context);

        Play(isWin: true);
        // The token must be for the placement that the snapshot names; with it the bonus outlives
        // the login.
        _player.OnServer(account => account.Get<AdCurrency>().AddRewardToken("token", _player.snapshot.adsWinnerSoftBonus.placementId));
        Assert.IsType<Bonus.ActiveContext>(_player.LogIn().adsWinnerSoftBonus.context);
        // Two wins bring 2000 chips to 2200, each costing 100 and paying 200; the bonus adds 50.
        Assert.Equal(2250, Apply().newAmount);
        Assert.Throws<RequestRefusedException>(Apply);

        SoftCurrencyAppliedGood Apply() => _player.Ask((Bonus.IServer.ISender server) => server.Apply());
    }

    [Fact]
    public void HintsEndAfterFiveMatchesAndThreeCalls()
    {
        // One match more than needed, to show that the end is pushed at the fifth and not repeated
        // at the sixth.
        for (var match = 1; match <= 6; match++)
        {
            Play(isWin: false);
            Assert.Equal(match == 5, _player.TakePushes().Contains("ClubMatchSoftTutorials.SetTutorialFinished()"));
        }
        // Each call pushes whether the hint is still available: true, true, then false.
        for (var shown = 1; shown <= 3; shown++)
        {
            _player.OnServer(account => account.Get<ClubMatchCallingPocketTutorials>().IncrementCalling8BallHintShown());
            Assert.Equal([$"ClubMatchCallingPocketTutorials.SetCalling8BallHintAvailable({shown < 3})"], _player.TakePushes());
        }
    }

    [Fact]
    public void PottedBallsEarnABoxWhichReturnsAfterThePause()
    {
        // Lost matches count too. Three of them make 21 balls, still too few for the box; the
        // fourth brings 28 and it opens.
        for (var match = 0; match < 3; match++)
            Play(isWin: false);
        Assert.Equal(21, Assert.IsType<CollectingPottedBallsStateContext>(State()).pottedBallsCount);
        Assert.Throws<RequestRefusedException>(Open);
        Play(isWin: false);
        Assert.IsType<LootBoxAppliedGood>(Open());
        // Played during the pause, so its balls must not count: after the 4 hours collecting
        // starts again from 0.
        Play(isWin: false);
        Assert.IsType<WaitUntilRefreshContext>(State());
        _test.Jump(TimeSpan.FromHours(4));
        Assert.Equal(0, Assert.IsType<CollectingPottedBallsStateContext>(State()).pottedBallsCount);

        // Logs in each time, because the state is read from a fresh snapshot.
        BaseStateContext State() => _player.LogIn().pottedBallsReward.stateContext;
        IAppliedGood Open() => _player.Ask((Potted.IServer.ISender server) => server.ApplyConsumedGoods());
    }

    private void SetPoints(int points, int clubIndex = 0) => _player.OnServer(account => account.Get<Clubs>().SetClubPoints(clubIndex, points));

    private MatchStartServerContext Start(int clubIndex = 0) => _player.Ask((IServer.ISender server) => server.StartMatch(clubIndex));

    private MatchResultServerContext Play(bool isWin)
    {
        Start();
        return Finish(isWin);
    }

    /// <summary>
    /// Leaves the number of balls at 7. A whole number as the second argument selects the other
    /// overload, a history action this one.
    /// </summary>
    private MatchResultServerContext Finish(bool isWin, params IHistoryTriggerAction[] actions) => Finish(isWin, pottedBalls: 7, actions);

    private MatchResultServerContext Finish(bool isWin, int pottedBalls, params IHistoryTriggerAction[] actions)
    {
        // The reported end state is a blank with an unlimited charge, so chips and charges that
        // come out right can't have been copied from it.
        var participant = new Participant
        {
            historyTriggerActions = actions,
            movesHistory = [],
            resultState = new() { softCurrency = new(), hardCurrency = new(), cueCharge = new UnlimitedCueCharge { key = "" } }
        };
        return _player.Ask((IServer.ISender server) =>
            server.FinishMatch(new() { isWin = isWin, playerPottedBalls = pottedBalls, playerSeasons = new(), playerParticipant = participant }));
    }
}
