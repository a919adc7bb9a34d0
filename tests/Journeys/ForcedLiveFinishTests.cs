using Common.DataTypes;

namespace Journeys;

public class ForcedLiveFinishTests() : TwoPlayerJourney(allowsCheats: true)
{
    [Fact]
    public void ACheatEndsTheMatchWithTheHistoryThatItNames()
    {
        var (shooter, watcher) = Meet();
        var cheats = watcher.lobby.cheatMatchHolderContainer;
        watcher.Do(() => cheats.matchHolder!.ForcedFinishMatch(
            new() { isWin = true, matchFinishReason = MatchFinishReason.Default, history = new() { pocketedBalls = 6, attempts = 3 } }));
        Array.ForEach(games, game => game.PassResult());

        AssertStanding(watcher, chips: 2100, points: 5, matches: 1);
        AssertStanding(shooter, chips: 1900, points: 0, matches: 1);
        Assert.Equal(6, watcher.player.statsModel.ballsPotted);
        Assert.Null(cheats.matchHolder);
        Assert.Empty(shooter.matchLetters);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALossThatNobodySawIsInTheMailThoughTheServerTookTheLineForAlive(bool hasSeenEnd)
    {
        var (absent, winner) = Meet();
        if (!hasSeenEnd)
            absent.CutLine();
        winner.FinishLiveMatch(isWon: true);
        winner.PassResult();
        absent.Kill().MendLine();
        Wait(40);

        absent.Start().Await<Client.Ui.MainMenu.MainMenu>();
        AssertStanding(absent, chips: 1900, points: 0, matches: 1);
        Assert.Equal(hasSeenEnd ? [] : ["MatchLostMessage"], absent.matchLetters);
    }
}
