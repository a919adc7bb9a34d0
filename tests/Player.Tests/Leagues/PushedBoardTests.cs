using System.Reflection;
using Client.Player;
using Client.Player.Leagues;
using Common.GameplayProtocols.Player.Leagues;
using QuarnMobile.Network.Application;
using static Common.GameplayProtocols.Player.Leagues.ServerContext.AvailableLeagueContext;

namespace Player.Tests.Leagues;

public sealed class PushedBoardTests
{
    private readonly PlayerComponent _leagues = new(
        new PlayerContext(null!, DispatchProxy.Create<IRpcConnection, PvpClubMatch.MatchStateTests.Silence>(), null!), new(), null!);

    private IClient.IReceiver pushes => _leagues;

    [Fact]
    public void PushesWaitForALeagueAndAnUpdateThatNamesAStrangerChangesNothing()
    {
        var updates = 0;
        _leagues.onMembersScoresChanged += () => updates++;
        pushes.UpdateMembersScores(new() { [0] = Update(5) });
        pushes.FinishLeague();
        Assert.False(_leagues.isLeagueAvailable);

        pushes.StartLeague(new() { members = [], playerScore = new(), placeRewards = [], topLeaguesRewards = [] });
        pushes.LeagueCreated([new() { nickName = new() { name = "Ada" }, avatar = new(), score = new() }], initialPlayerSortingOrder: 1);
        pushes.UpdateMembersScores(new() { [0] = Update(70) });
        pushes.UpdateMembersScores(new() { [0] = Update(90), [1] = Update(90) });
        Assert.True(_leagues.availableLeague is { creationCompleted: true, leagueFinished: false, members: [{ score.value: 70 }] });
        Assert.Equal(1, updates);
        Assert.Empty(_leagues.GetPlaceReward(0).goods);
    }

    private static MemberUpdateData Update(long score) => new() { score = new() { value = score } };
}
