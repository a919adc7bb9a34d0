using Common.GameplayProtocols.Player.FirstLeagueTutorial;

namespace LocalServer.Tests.Features;

public sealed class FirstLeagueTests : IDisposable
{
    private const string SetState = "FirstLeagueTutorial.SetState";

    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public FirstLeagueTests()
    {
        _player = _test.Join();
        _player.OnServer(account => account.Get<Onboarding>().state.due = [Step.FirstMatch, Step.SecondMatch, Step.League]);
        _player.LogIn();
    }

    private IState told => (IState)_player.pushes.Last(push => push.name == SetState).args[0]!;
    private IState stored => _player.LogIn().firstLeagueTutorial.state!;
    private long place => _player.Ask((IServer.ISender server) => server.GetCurrentPlaceNumber());

    public void Dispose() => _test.Dispose();

    [Fact]
    public void ALostFirstMatchClimbsFromTheLastPlaceAndTheLookKeepsThePlaceSeen()
    {
        Assert.True(stored is OnboardingState { previousPlaceNumber: 20, isFirstProgressWatched: false, needSecondProgressWatched: false });
        Play(isWon: false, times: 2);
        Assert.Equal(15, place);
        _player.Ask((IServer.ISender server) => server.SetFirstProgressWatched());
        Assert.True(told is OnboardingState { previousPlaceNumber: 15, isFirstProgressWatched: true });

        Play(isWon: true);
        _player.TakePushes();
        _player.Ask((IServer.ISender server) => server.SetFirstProgressWatched());
        Assert.DoesNotContain($"{SetState}(_)", _player.TakePushes());
        var top = _player.Ask((IServer.ISender server) => server.GetTopLeaderboardData());
        Assert.Equal((6, 7), (top.leaderBoard.leagueIndex, _player.snapshot.firstLeagueTutorial.leagues.Count));
    }

    [Fact]
    public void TheSecondLookStaysDueUntilTheOnboardingIsFinished()
    {
        Play(isWon: true, times: 2);
        Assert.True(stored is OnboardingState { needSecondProgressWatched: false });
        Play(isWon: true);
        Assert.True(told is OnboardingState { needSecondProgressWatched: true });
        Play(isWon: false, times: 3);
        _player.Ask((IServer.ISender server) => server.SetSecondProgressWatched());
        _test.Restart();
        Assert.True(stored is OnboardingState { needSecondProgressWatched: true });

        _player.TakePushes();
        FinishOnboarding();
        FinishOnboarding();
        Assert.IsType<RegularState>(told);
        Assert.Equal([$"{SetState}(_)", "StarterPack.SetFirstWatchOffer(_)"], _player.TakePushes());
    }

    [Fact]
    public void PointsFromTheOnboardingEndTheLeagueOnlyWithTheNextWin()
    {
        Play(isWon: true, times: 11);
        FinishOnboarding();
        Play(isWon: false);
        Assert.IsType<RegularState>(told);
        Play(isWon: true);
        Assert.True(told is CollectRewardState { isLeagueCompletedByScore: true, placeNumber: 1, points: 2400, reward.Length: 2 });
    }

    [Theory]
    [InlineData("vera", true, 220)]
    [InlineData("otto", false, 0)]
    public void TheBoardCountsAllChipsThatAWinBrings(string assistantKey, bool isWon, long points)
    {
        _player.OnServer(account =>
        {
            account.Get<Onboarding>().state.due = [Step.League];
            account.Get<Assistants>().UnlockAssistant(assistantKey);
            account.Get<Deck>().SelectAssistant(assistantKey);
            account.Get<ClubMatches>().Enter(0);
        });
        Play(isWon);
        var board = _player.Ask((IServer.ISender server) => server.GetLeaderboardData());
        Assert.Equal(points, board.leaderBoard.membersData.Single(member => member.playerId == board.currentPlayerId).points);
    }

    [Fact]
    public void AfterADayTheResultStandsStillIsPaidOnceAndOpensTheLeagues()
    {
        Play(isWon: true, times: 6);
        FinishOnboarding();
        Assert.Empty(Claim());
        _test.Jump(TimeSpan.FromDays(1));
        Play(isWon: true);
        Assert.True(told is CollectRewardState { isLeagueCompletedByScore: false, placeNumber: 5, points: 1200 });
        Assert.Equal(MatchProfile.NoLeague, _player.OnServer(account => account.Get<Leagues>().index));

        var chips = _player.OnServer(account => account.Get<Chips>().amount);
        Assert.Single(Claim());
        Assert.Empty(Claim());
        Assert.IsType<FinishedState>(told);
        Assert.Equal((chips + 200, 0), _player.OnServer(account => (account.Get<Chips>().amount, account.Get<Leagues>().index)));
    }

    [Fact]
    public void TwoBeginnersMeetOtherRivals()
    {
        _test.Wait(seconds: 1);
        Assert.NotEqual(GetNames(_player), GetNames(_test.Join()));

        static string[] GetNames(TestPlayer player) =>
            player.OnServer(account => account.Get<FirstLeague>().GetLeaderboardData().leaderBoard.membersData.Select(member => member.nickname.text).ToArray());
    }

    private void Play(bool isWon, int times = 1)
    {
        for (var i = 0; i < times; i++)
            _player.OnServer(account => account.Get<ClubMatches>().Settle(clubIndex: 0, new(isWon)));
    }

    private void FinishOnboarding() => _player.Ask((IServer.ISender server) => server.SetOnboardingFinished());

    private Common.GameplayProtocols.Player.Goods.IAppliedGood[] Claim() => _player.Ask((IServer.ISender server) => server.ConsumeRewards());
}
