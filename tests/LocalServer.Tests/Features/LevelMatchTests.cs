using Common.DataTypes;
using Common.DataTypes.Pve;
using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.Pve.CoreTransmitter;
using Common.GameplayProtocols.Player.Pve.EpisodeMatch;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using static Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby.MatchRequest;
using Pve = Common.GameplayProtocols.Player.Pve;

namespace LocalServer.Tests.Features;

public sealed class LevelMatchTests : IDisposable
{
    private const string Cue = "HarbourCue";

    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public LevelMatchTests() => _player = _test.Join();

    private long gems => _player.OnServer(account => account.Get<Gems>().amount);

    public void Dispose() => _test.Dispose();

    [Fact]
    public void ABuffUnlocksWithTwoTicketsAndLikesCountFromTheSecondLevel()
    {
        var first = Start(1);
        Assert.Null(first.matchMetricsPointsCost);
        Assert.Equal(4, first.spendableBuffs.Values.OfType<MatchServerContext.LockedSpendableBuff>().Count());
        Finish(won: false);

        var third = Start(3);
        Assert.Equal(3, third.matchMetricsPointsCost!.unspentAttemptPointsCost);
        Assert.Equal(2, Assert.IsType<MatchServerContext.RegularSpendableBuff>(third.spendableBuffs[MatchServerContext.BuffType.DragCueBall]).currentAmount);
        Assert.IsType<MatchServerContext.LockedSpendableBuff>(third.spendableBuffs[MatchServerContext.BuffType.ReverseStep]);
    }

    [Fact]
    public void AWinPaysGemsFirstAndFinishesLastWithCappedCounts()
    {
        var match = Start(15);
        Tell(server => server.BuyAttempts(match.matchId, 1));
        _player.TakePushes();
        Finish(won: true, unspent: 150, banks: 150);

        var pushes = _player.TakePushes();
        Assert.Equal($"HardCurrency.Change({3 + match.episodeLevelContext.attempts + 3 + 7})", pushes[0]);
        Assert.Contains("Pve.Events.LikesEvent.UpdateProgress(300, _)", pushes);
        Assert.Equal("Pve.EpisodeMatch.FinishMatch(True)", pushes[^1]);
    }

    [Fact]
    public void ALevelThatWasBegunInTimeStillCountsForAnEventThatHasEnded()
    {
        Start(15);
        _test.Jump(_player.OnServer(account => account.Get<LikesEvent>().state.endUtc) - _test.server.calendar.now);
        _player.TakePushes();
        Finish(won: true, banks: 4);
        Assert.Equal(["UpdateProgress(20, _)", "SetLastChanceState(_)"],
            _player.TakePushes().Where(push => push.Contains("LikesEvent")).Select(push => push.Split('.')[^1]));
    }

    [Fact]
    public void ALossPaysNothing()
    {
        Start(15);
        Finish(won: false, unspent: 5, banks: 2);
        Assert.Equal((10, 15), (gems, _player.OnServer(account => account.Get<Episodes>().levelNumber)));
    }

    [Theory]
    [InlineData("second match")]
    [InlineData("wrong id")]
    [InlineData("no gems")]
    [InlineData("locked buff")]
    [InlineData("other cue")]
    [InlineData("missed goal")]
    [InlineData("negative count")]
    [InlineData("second result")]
    public void WhatNoClientWouldSendIsRefused(string fault)
    {
        var id = Start(4).matchId;
        Tell(server => server.BuyAttempts(id, 1));
        if (fault == "second result")
            Finish(won: false);

        Assert.Throws<RequestRefusedException>(fault switch
        {
            "second match" => Request,
            "wrong id" => () => Tell(server => server.ConsumeBuff(SpendableBuffType.DragCueBall, "other", 1)),
            "no gems" => () => Tell(server => server.BuyAttempts(id, 1)),
            "locked buff" => () => Tell(server => server.ConsumeBuff(SpendableBuffType.BlastHit, id, 1)),
            "other cue" => () => Tell(server => server.ConsumeCueCharge(Cue)),
            "missed goal" => () => Finish(won: true, goals: []),
            "negative count" => () => Finish(won: true, unspent: -1),
            _ => (Action)(() => Finish(won: true)),
        });
        Assert.Equal(4, gems);
    }

    [Fact]
    public void ABuffIsSpentAsOftenAsThereAreTicketsWhateverTheSimulation()
    {
        var id = Start(4).matchId;
        Tell(server => server.BuyBuff(SpendableBuffType.DragCueBall, id, 1));
        for (var i = 0; i < 5; i++)
            Spend();
        Assert.Equal("Cant consume booster - not enough amount", Assert.Throws<UnexpectedException>(Spend).Message);
        _test.errors.Clear();
        Assert.Equal(5, gems);

        void Spend() => Tell(server => server.ConsumeBuff(SpendableBuffType.DragCueBall, id, 1));
    }

    [Fact]
    public void ALevelThatDiedWithTheServerCostsNothing()
    {
        Start(15);
        Finish(won: false);
        _test.Jump(TimeSpan.FromDays(1));
        var before = _player.LogIn();
        Request(EntryFee.EnergyTickets, new() { [PveMetaBoosterType.ExtraHits] = BoosterState.TicketsSelected });
        var id = Assert.IsType<MatchServerContext>(_player.pushes[^1].args[0]).matchId;
        Tell(server => server.BuyAttempts(id, 1));
        Tell(server => server.ConsumeBuff(SpendableBuffType.DragCueBall, id, 1));
        _test.Restart();

        var after = _player.LogIn();
        Assert.Equal(Summarize(before), Summarize(after));
        Request(EntryFee.EnergyTickets);

        static object Summarize(Snapshot snapshot) => (snapshot.hardCurrency.amount, snapshot.pveEnergyTickets.amount,
            snapshot.pveExtraHitsTicketsBooster.amount, snapshot.pveDragCueBallTicketsBooster.amount);
    }

    [Fact]
    public void AnAdWatchedForALevelThatDiedWithTheServerBecomesEnergy()
    {
        Start(15);
        Finish(won: false);
        _test.Jump(TimeSpan.FromDays(1));
        _player.OnServer(account =>
        {
            account.Get<PveEnergy>().Set(0);
            account.Get<AdCurrency>().AddRewardToken("token", _player.snapshot.matchFreeAdEntry.placementId);
        });
        Request(EntryFee.AdFree);
        _player.Ask<Pve.Energy.MatchFreeAdEntry.IServer.ISender>(server => server.EnterMatch());
        _test.Restart();

        Assert.Equal(1, _player.LogIn().pveEnergyTickets.amount);
    }

    [Theory]
    [InlineData(0, 1000, true)]
    [InlineData(1, 1000, false)]
    [InlineData(0, 1, false)]
    public void SwitchingAutoChargeOnFillsOnlyAnEmptyCueAndOnlyForChips(int charges, long chips, bool fills)
    {
        _player.OnServer(account =>
        {
            account.TakeCue(Cue, charges);
            account.Get<Chips>().Set(chips);
        });
        var charge = Start(1).cueCharge.chargeInfo!;
        Tell(server => server.SetAutoChargeUp(Cue, true));

        var snapshot = _player.LogIn();
        Assert.Equal(
            fills ? (charge.maxValue, chips - charge.softCurrencyPriceAmount) : (charges, chips),
            (snapshot.cueCharges.charges[Cue].value, snapshot.softCurrency.amount));
        Assert.True(snapshot.cueCharges.charges[Cue].isAutoChargeUp);
    }

    [Fact]
    public void AnEmptyCuePlaysLikeTheHouseCue()
    {
        _player.OnServer(account => account.Get<CuesCollectionProgression>().state.rankIndex = 3);
        var cue = Start(1).cue;
        Assert.Equal("HouseCue", cue.key);
        Assert.Equivalent(cue.chargedParameters, cue.dischargedParameters);
    }

    private MatchServerContext Start(int level)
    {
        _player.OnServer(account =>
        {
            account.Get<Episodes>().PveSetEpisodesProgress($"{level}");
            account.Get<Episodes>().MarkFirstVisitAsWatched();
            account.Get<Gems>().Set(10);
        });
        _player.LogIn();
        Request();
        return Assert.IsType<MatchServerContext>(_player.pushes[^1].args[0]);
    }

    private void Request() => Request(EntryFee.EnergyFreePeriod);

    private void Request(EntryFee entryFee, Dictionary<PveMetaBoosterType, BoosterState>? boosters = null)
    {
        var (episode, index) = _player.OnServer(account => (account.Get<Episodes>().episodeKey, account.Get<Episodes>().levelIndex));
        _player.Ask<Pve.EpisodeMatchLobby.IServer.ISender>(server => server.RequestMatch(
            new() { episodeKey = episode, episodeLevelIndex = index, boosters = boosters ?? [], entryFee = entryFee }));
    }

    private void Tell(Func<Pve.CoreTransmitter.IServer.ISender, IAsyncOperation> request) => _player.Ask(request);

    private void Finish(bool won, int unspent = 0, int banks = 0, int[]? goals = null) => _player.Ask<Pve.EpisodeMatch.IServer.ISender>(server => server.WriteMatchResult(new()
    {
        won = won,
        metrics = new()
        {
            ballsPocketedCount = 7,
            unspentAttemptsCount = unspent,
            hitCombos = new() { [HitCombo.BankShot] = banks },
            streaks = [],
            completedGoals = goals ?? [0, 1],
        },
    }));
}
