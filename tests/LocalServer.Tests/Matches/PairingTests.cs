using Common.GameplayProtocols.Player.Matchmaking;

namespace LocalServer.Tests.Matches;

public sealed class PairingTests : IDisposable
{
    private const long Chips = 1000;
    private const long Fee = 100;

    private readonly TestServer _test = new();
    private readonly TestPlayer _ann;
    private readonly TestPlayer _bob;

    public PairingTests()
    {
        (_ann, _bob) = (_test.Join(), _test.Join());
        foreach (var player in new[] { _ann, _bob })
            player.OnServer(account => account.Get<Chips>().Set(Chips));
    }

    public void Dispose() => _test.Dispose();

    [Fact]
    public void AResultIsAppliedOnceAndKeptUntilItIsConfirmed()
    {
        Pair();
        var (loser, winner) = (Connect(_ann), Connect(_bob));
        _test.Wait(1);
        Assert.Throws<Wire.RequestRefusedException>(() => GetResult(_ann));
        loser.Forfeit();
        winner.AwaitClose();
        Assert.Throws<NoOngoingMatchFoundException>(() => Connect(_ann));

        _test.Restart();
        Assert.Equal(Chips - Fee, _bob.LogIn().softCurrency.amount);
        Assert.NotNull(_bob.snapshot.matchmaking.matchInfo);
        var won = Assert.IsType<AppliedMatchResult>(GetResult(_bob));
        Assert.Equal((true, Chips + Fee, 5), (won.won, won.localPlayerDelta.softCurrencyReward.newAmount, won.localPlayerDelta.clubPointsDiff));
        Assert.True(_bob.LogIn().matchmaking is { matchInfo: null, needNotifyCluster: true });
        Assert.Equivalent(won, GetResult(_bob));
        _bob.Ask<IServer.ISender>(server => server.NotifyCluster());
        Assert.IsType<ExpiredMatchResult>(GetResult(_bob));
        Assert.Equal((Chips + Fee, false), (_bob.LogIn().softCurrency.amount, _bob.snapshot.matchmaking.needNotifyCluster));

        _ann.LogIn();
        var lost = Assert.IsType<AppliedMatchResult>(GetResult(_ann));
        Assert.Equal((false, 2 * Fee, 5), (lost.won, lost.opponentDelta.softCurrencyReward.newAmount, lost.opponentDelta.clubPointsDiff));
    }

    [Fact]
    public void WhoLeavesBetweenTheEndAndItsResultIsPaidAtOnce()
    {
        Pair();
        var (loser, winner) = (Connect(_ann), Connect(_bob));
        _test.Wait(1);
        loser.Forfeit();
        winner.AwaitClose();
        var snapshot = _bob.LogIn();
        Assert.Equal((Chips + Fee, 1), (snapshot.softCurrency.amount, snapshot.stats.wonMatches));
        Assert.True(snapshot.matchmaking is { matchInfo: null, needNotifyCluster: false });
    }

    [Fact]
    public void GivingUpThreatensOnlyWithPointsThatThePlayerHas()
    {
        _bob.OnServer(account => account.Get<Clubs>().SetClubPoints(0, 10));
        Pair();
        Assert.Equal([0, 1], new[] { _ann, _bob }.Select(player => RequestConnect(player).forfeitContext.clubPoints));
    }

    [Fact]
    public void AMatchThatNobodyComesToIsCalledOffAndRefunded()
    {
        Pair();
        var waiting = Connect(_ann);
        _test.Wait(44);
        waiting.AwaitClose();
        foreach (var player in new[] { _ann, _bob })
        {
            Assert.IsType<CancelledMatchResult>(GetResult(player));
            Assert.IsType<CancelledMatchResult>(GetResult(player));
            Assert.Equal(Chips, player.LogIn().softCurrency.amount);
        }
    }

    [Fact]
    public void ASearchEndsWithItsConnectionAndIsNeverPaired()
    {
        _ann.connection.GetSender<IServer.ISender>().FindMatch(new());
        _test.Wait(1);
        Assert.NotNull(_ann.LogIn().matchmaking.searchInfo);
        var search = _bob.connection.GetSender<IServer.ISender>().FindMatch(new());
        _test.Wait(19);
        Assert.False(search.isFinished);
        Assert.IsType<TimeoutResult>(_test.Await(search));
        Assert.IsType<CancelResult>(_ann.Ask<IServer.ISender, BaseSearchResult>(server => server.GetMatchSearchResult()));
        Assert.Null(_ann.LogIn().matchmaking.searchInfo);
    }

    private static BaseMatchResult GetResult(TestPlayer player) => player.Ask<IServer.ISender, BaseMatchResult>(server => server.GetMatchResult());

    private void Pair()
    {
        var first = _ann.connection.GetSender<IServer.ISender>().FindMatch(new());
        _test.Wait(5);
        var second = _bob.Ask<IServer.ISender, BaseSearchResult>(server => server.FindMatch(new()));
        _ann.Ask<IParallelServer.ISender>(server => server.RequestSearchCancellation());
        Assert.Equal(Assert.IsType<SuccessResult>(second).matchId, Assert.IsType<SuccessResult>(_test.Await(first)).matchId);
    }

    private static MatchSessionInfo RequestConnect(TestPlayer player) => player.Ask<IServer.ISender, MatchSessionInfo>(server => server.RequestConnect());

    private TestSeat Connect(TestPlayer player)
    {
        var session = RequestConnect(player);
        return new TestSeat(_test, player, session.matchServerInfo.host, session.sessionToken);
    }
}
