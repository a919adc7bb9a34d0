/*
 * Checks when the game asks for a rating and what becomes of the answer. Each journey gets its
 * menu from WinFifthMatch, answers with a low rate, five stars or no star, and reads the analytics
 * event on the server through AwaitEvent.
 */
using Client.Ui.MainMenu;
using Client.Ui.RateUs;
using Orvex;

namespace Journeys;

public class RateUsTests : Journey
{
    [Fact]
    public void TheFifthWinAsksOnceAndALowRateComesWithItsComment()
    {
        var game = WinFifthMatch(out var menu);
        // Stars count from zero here: index 1 gives a rate of 2, index 4 a rate of 5.
        game.Click(menu.starWidgets[1]);
        game.Click<CommentWidget>(comment => comment.GetComponentInChildren<TextInput>());
        game.Type("More cloth colours, please");
        game.Picture("comment");
        game.Click(menu.sendClickRegistrator);

        var rating = AwaitEvent(game, "player_rate_us");
        Assert.Equal((2, "More cloth colours, please"), ((int)rating["rate"]!, (string?)rating["comment"]));
        Assert.Empty(server.Get<Analytics>().Find("player_store_review"));

        // The sixth win must not ask again; the wait gives the menu time to appear.
        game.PlayMatch(isWon: true);
        game.Await<MainMenu>();
        game.Wait(3);
        Assert.Null(game.Find<RateUsMenu>());
    }

    [Fact]
    public void FiveStarsOpenTheReview()
    {
        var game = WinFifthMatch(out var menu);
        game.Click(menu.starWidgets[4]);
        game.Click(menu.sendClickRegistrator);
        game.Await<Desktop.ReviewSheet>();
        game.Wait(1);
        game.Picture("review");
        game.PressBack();

        // Leaving the review sheet with back still counts as a success, and no web address is
        // opened in its place.
        Assert.True((bool)AwaitEvent(game, "player_store_review")["success"]!);
        Assert.Empty(game.openedAddresses);
    }

    [Fact]
    public void WhoSendsWithoutAStarGivesNone()
    {
        var game = WinFifthMatch(out var menu);
        game.Picture("no star");
        game.Click(menu.sendClickRegistrator);
        Assert.Equal(0, (int)AwaitEvent(game, "player_rate_us")["rate"]!);
        game.AwaitGone<RateUsMenu>();
    }

    private Game WinFifthMatch(out RateUsMenu menu)
    {
        // Four wins in four matches, so that the next win is the fifth.
        var game = Play(account => account.Get<Stats>().state.wonMatches = account.Get<Stats>().state.totalMatches = 4);
        game.PlayMatch(isWon: true);
        menu = game.Await<RateUsMenu>();
        return game;
    }

    private System.Text.Json.Nodes.JsonObject AwaitEvent(Game game, string name)
    {
        // The event reaches the server some time after the click. Single then fails if it was sent
        // twice.
        game.Until(() => server.Get<Analytics>().Find(name).Count > 0, what: name);
        return Assert.Single(server.Get<Analytics>().Find(name));
    }
}
