using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.NewestLeagues;
using static Common.GameplayProtocols.Player.NewestLeagues.ActiveStateInfo;
using static Common.GameplayProtocols.Player.NewestLeagues.InactiveStateInfo;
using MetaAvatar = Common.GameplayProtocols.Player.ClubMatch.BaseOpponentParticipant.MetaAvatar;

namespace LocalServer.Tests.Features;

public sealed class LeagueTests : IDisposable
{
    private static readonly DateTime _finish = new(2027, 1, 10, 23, 0, 0, DateTimeKind.Utc);

    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public LeagueTests() => _player = _test.Join();

    private ServerContext told => (ServerContext)_player.pushes.Last(push => push.name == "NewestLeagues.SetNewState").args[0]!;
    private object phase => told.state is ActiveStateInfo active ? active.state : ((InactiveStateInfo)told.state).state;
    private CurrentLeagueData board => _player.Ask((IParallelServer.ISender server) => server.GetCurrentLeagueLeaderBoardData());

    public void Dispose() => _test.Dispose();

    [Fact]
    public void TheMissingClubPointsAreToldUntilTheFirstLeagueOpens()
    {
        SetClubPoints(12);
        Assert.Equal(8, Assert.IsType<UnavailableState>(phase).clubPointsToUnlock);
        Assert.Throws<EventIsNotActiveProtocolException>(() => board);
        SetClubPoints(20);
        Assert.Equal((0, _finish), (told.leagueIndex, Assert.IsType<ActiveState>(phase).eventFinishUtc));
    }

    [Fact]
    public void BotsJoinWithinAnHourAndOnlyEverGainAndPointsAloneAreNotTold()
    {
        Enter(leagueIndex: 0);
        Assert.Equal(13, board.leaderBoard.membersData.Length);
        Assert.Equal(board.currentPlayerId, board.leaderBoard.membersData[^1].playerId);
        _test.Jump(TimeSpan.FromHours(1));
        var early = board.leaderBoard.membersData.ToDictionary(member => member.playerId, member => member.points);
        Assert.Equal(20, early.Count);

        _player.TakePushes();
        AddPoints(4999);
        JumpTo(_finish.AddSeconds(-10));
        Assert.DoesNotContain(_player.TakePushes(), push => push.StartsWith("NewestLeagues"));
        Assert.All(board.leaderBoard.membersData[1..], bot => Assert.InRange(bot.points, Math.Max(250, early[bot.playerId]), 4600));
        Assert.DoesNotContain(board.leaderBoard.membersData[1..], bot => bot.points % 200 != 0);
    }

    [Theory]
    [InlineData("vera", true, 220)]
    [InlineData("otto", false, 0)]
    public void TheBoardCountsAllChipsThatAWinBrings(string assistantKey, bool isWon, long points)
    {
        Enter(leagueIndex: 0);
        _player.OnServer(account =>
        {
            account.Get<Assistants>().UnlockAssistant(assistantKey);
            account.Get<Deck>().SelectAssistant(assistantKey);
            account.Get<ClubMatches>().Enter(0);
            account.Get<ClubMatches>().Settle(0, new(isWon));
        });
        Assert.Equal(points, board.leaderBoard.membersData.Single(member => member.playerId == board.currentPlayerId).points);
    }

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(0, 4999, 1)]
    [InlineData(1, 1, 0)]
    [InlineData(5, 1, 4)]
    [InlineData(5, 2_000_000, 5)]
    public void AWeekEndsAMinuteLateAndItsResultIsPaidOnce(int leagueIndex, int points, int newLeagueIndex)
    {
        Enter(leagueIndex);
        AddPoints(points);
        JumpTo(_finish);
        Assert.IsType<WaitFinishingState>(phase);
        _test.Jump(TimeSpan.FromMinutes(1));
        var result = Assert.IsType<WaitApplyResultState>(phase);
        Assert.Equal((leagueIndex, newLeagueIndex, newLeagueIndex < leagueIndex), (told.leagueIndex, result.newLeagueIndex, result.isDowngrade));

        Assert.Equal(points == 1 ? 0 : 3, _player.Ask((IServer.ISender server) => server.ApplyResult()).Length);
        Assert.Empty(_player.Ask((IServer.ISender server) => server.ApplyResult()));
        Assert.Equal((newLeagueIndex, _finish.AddHours(1)), (told.leagueIndex, Assert.IsType<AwaitingEventStartState>(phase).eventStartUtc));
    }

    [Fact]
    public void TheMarkPromotesAtOnceAndShieldsAgainstTheFall()
    {
        Enter(leagueIndex: 0);
        AddPoints(5000);
        Assert.Equal((0, 1), (told.leagueIndex, Assert.IsType<WaitApplyForcePromoteResultState>(phase).newLeagueIndex));
        var goods = _player.Ask((IServer.ISender server) => server.ApplyForcePromoteResult());
        var chips = Assert.IsType<SoftCurrencyAppliedGood>(goods[0]);
        Assert.Equal((3, 1000), (goods.Length, chips.newAmount - chips.previousAmount));
        Assert.True(board.leaderBoard.membersData[^1] is { points: 0, isForcePromoted: true });

        AddPoints(1);
        JumpTo(_finish.AddMinutes(1));
        Assert.True(phase is WaitApplyResultState { resultPlaceNumber: 20, newLeagueIndex: 1, isDowngrade: false });
    }

    [Theory]
    [InlineData(-61, true)]
    [InlineData(-59, false)]
    public void ARiseNamesTheEndOfTheNewLeagueOnlyIfThatCanStillBeJoined(int minutes, bool isJoined)
    {
        Enter(leagueIndex: 0);
        JumpTo(_finish.AddMinutes(minutes));
        AddPoints(5000);
        Assert.Equal(isJoined, Assert.IsType<WaitApplyForcePromoteResultState>(phase).eventFinishUtc == _finish);
        _player.Ask((IServer.ISender server) => server.ApplyForcePromoteResult());
        Assert.Equal(isJoined, phase is ActiveState);
    }

    [Fact]
    public void AShieldEndsWithTheWeekOfItsPromotion()
    {
        Enter(leagueIndex: 0);
        JumpTo(_finish.AddMinutes(-30));
        AddPoints(5000);
        _player.Ask((IServer.ISender server) => server.ApplyForcePromoteResult());
        JumpTo(_finish.AddHours(1));
        Assert.False(board.leaderBoard.membersData[^1].isForcePromoted);
    }

    [Fact]
    public void NoBotBearsThePlayersName()
    {
        _player.OnServer(account =>
        {
            account.Get<Nickname>().SetNickname("Marlo");
            Assert.All(Enumerable.Range(0, 10), seed =>
            {
                var names = account.Get<Divisions>().CreateBots(seed, count: 49).Select(bot => bot.nickname.text).ToHashSet();
                Assert.Equal(49, names.Count);
                Assert.DoesNotContain("Marlo", names);
            });
            Assert.All(Enumerable.Range(0, 500), _ => Assert.NotEqual("Marlo", account.Get<Bots>().Choose(clubIndex: 0).nickname.value));
        });
    }

    [Fact]
    public void NobodyMeetsANeighbourAmongTheWorldsBest()
    {
        Enter(leagueIndex: 0);
        var best = _player.Ask((IParallelServer.ISender server) => server.GetTopLeagueLeaderBoardData()).leaderBoard.membersData;
        Assert.Empty(best.Select(member => member.nickname.text).Intersect(board.leaderBoard.membersData.Select(member => member.nickname.text)));
    }

    [Fact]
    public void ABotIsTheSameAtTheTableAndInTheLeague()
    {
        _player.OnServer(account =>
        {
            var rivals = account.Get<Divisions>().CreateBots(seed: 1, count: 49)
                .Select(bot => (name: bot.nickname.text, face: bot.avatar.key!, level: bot.accountLevelIndex));
            var opponents = Enumerable.Range(0, 500).Select(_ => account.Get<Bots>().Choose(clubIndex: 0))
                .Select(bot => (name: bot.nickname.value, face: ((MetaAvatar)bot.avatar).avatarKey, level: bot.accountProgressLevelIndex));
            Assert.All(rivals.Concat(opponents).GroupBy(bot => bot.name), bots => Assert.Single(bots.Distinct()));
        });
    }

    [Fact]
    public void TheRivalsRiseOneByOneAndNotWithThePlayer()
    {
        _player.OnServer(account =>
        {
            var levels = Enumerable.Range(0, 60).Select(_ =>
            {
                account.Get<AccountProgress>().AddExperience(10);
                return account.Get<Divisions>().CreateBots(seed: 1, count: 49).Select(bot => bot.accountLevelIndex).ToArray();
            }).ToArray();
            var risen = levels.Zip(levels.Skip(1), (earlier, later) => later.Zip(earlier).Count(each => each.First > each.Second));
            Assert.InRange(risen.Max(), 1, 8);
        });
    }

    [Fact]
    public void OpponentsInARowDiffer()
    {
        _player.OnServer(account =>
        {
            var faces = Enumerable.Range(0, 100).Select(_ => ((MetaAvatar)account.Get<Bots>().Choose(clubIndex: 0).avatar).avatarKey).ToArray();
            Assert.All(Enumerable.Range(0, 95), first => Assert.Distinct(faces[first..(first + 6)]));
        });
    }

    [Fact]
    public void NoBotIsAboveTheLastLevel()
    {
        _player.OnServer(account =>
        {
            account.Get<AccountProgress>().AddExperience(long.MaxValue);
            var last = account.Get<AccountProgress>().state.levelIndex;
            Assert.All(account.Get<Divisions>().CreateBots(seed: 1, count: 40, leaguesAhead: 5), bot => Assert.InRange(bot.accountLevelIndex, 0, last));
            Assert.All(Enumerable.Range(0, 20), _ => Assert.InRange(account.Get<Bots>().Choose(clubIndex: 0).accountProgressLevelIndex, 0, last));
        });
    }

    [Fact]
    public void NobodyJoinsInTheLastHourAndAWeekWithoutPointsHasNoResult()
    {
        JumpTo(_finish.AddMinutes(-30));
        SetClubPoints(20);
        Assert.IsType<EntranceLockedState>(phase);
        JumpTo(_finish.AddHours(1));
        Assert.IsType<ActiveState>(phase);
        JumpTo(_finish.AddDays(7));
        Assert.IsType<AwaitingEventStartState>(phase);
    }

    [Fact]
    public void TheTopLeagueListsThirtyAndTellsThoseBelowTheirPlace()
    {
        Enter(leagueIndex: 5);
        _test.Jump(TimeSpan.FromHours(1));
        Assert.Equal((30, 40L), (board.leaderBoard.membersData.Length, board.notOnBoardPlayerData!.placeNumber));
        Assert.True(Assert.IsType<ActiveState>(phase).leagues[5] is { pointsToForceUp: null, divisionCapacity: null, upLeaguePlacesRange: null });
    }

    [Theory]
    [InlineData(130, 130, true)]
    [InlineData(129, 129, false)]
    [InlineData(0, 0, false)]
    public void ItsBonusIsToldOnlyWhereTheLastLevelLeavesRoomForIt(long room, long gained, bool isTold)
    {
        Enter(leagueIndex: 5);
        var applied = _player.OnServer(account =>
        {
            account.Get<AccountProgress>().AddExperience(_test.server.content.Get<AccountProgress.Config>().experienceToUnlock[^1] - room);
            return account.Get<Economy>().GrantMatchExperience(100);
        });
        Assert.Equal((gained, isTold), (applied.experience - applied.oldExperience, applied.modifiers?.Length > 0));
    }

    private void SetClubPoints(int points) => _player.OnServer(account => account.Get<Clubs>().SetClubPoints(0, points));

    private void Enter(int leagueIndex) => _player.OnServer(account =>
    {
        account.Get<Leagues>().state.leagueIndex = leagueIndex;
        account.CatchUp();
    });

    private void AddPoints(long points) => _player.OnServer(account => account.Get<Leagues>().LeaguesAddPlayerProgress("", points));

    private void JumpTo(DateTime time) => _test.Jump(time - _test.server.calendar.now);
}
