using Client.Ui.MainMenu;
using Client.Ui.VipBrawl;
using Client.Ui.WinStreak;
using QuarnMobile.Ui.MenuSystem;

namespace Journeys;

public class EventsInTheLobbyTests : MatchEventJourney
{
    [Theory]
    [InlineData("Win streak", typeof(WinStreakMenu))]
    [InlineData("VIP brawl", typeof(GeneralMenu))]
    public void ABannerOpensItsEvent(string title, Type menu)
    {
        var game = Play(KnowEvents);
        game.Click(title);
        game.Await<BaseMenu>(shown => shown.GetType() == menu);
    }

    [Fact]
    public void ThePlaceholderStandsOnlyUntilTheFirstBanner()
    {
        var game = Play();
        game.AwaitText("Mini-games");
        game.OnServer(account => account.Get<Clubs>().AddPoints(0, 9));
        game.AwaitText("Lucky wheel");
        game.Wait(1);
        game.Do(game.Await<MainMenu>().eventsPromotionsLobbyWidget.Hide);
        game.Wait(1);
        Assert.Empty(game.texts.Intersect(["Lucky wheel", "Mini-games"]));
    }

    [Fact]
    public void ABannerStaysWhileTheMouseRestsOnIt()
    {
        var game = Play(KnowEvents);
        game.AwaitText("Win streak");
        var banner = game.Await<MainMenu>().eventsPromotionsLobbyWidget;
        game.Do(() => game.engine.pointer.Move(-1, banner.rect.worldRect.center));
        game.Wait(60);
        Assert.Contains("Win streak", game.texts);

        game.Do(game.engine.pointer.Leave);
        game.AwaitText("VIP brawl");
    }

    [Theory]
    [InlineData(27, "The win streak ends tomorrow", "A new day at the club", "A new win streak")]
    [InlineData(123, "Three days left in the brawl", "The brawl's last hours", "The VIP brawl has begun")]
    public void AnAbsentPlayerIsReminded(int hours, params string[] titles)
    {
        var seen = Leave(Play(HoldPass), hours);
        Assert.All(titles, title => Assert.Contains(title, seen));
    }

    [Fact]
    public void ALockedBrawlCallsNobody() => Assert.DoesNotContain("The VIP brawl has begun", Leave(Play(), 123));

    [Fact]
    public void LockedEventsNameTheirClubPoints()
    {
        var game = Play();
        game.Run(lobby => new Client.Scenarios.Events.EventsScenario(lobby).Process());
        game.Click("VIP brawl");
        game.AwaitText("48");
        Picture(game, "locked");
        Assert.Null(game.Find<GeneralMenu>());
    }

    /// <returns>All texts that show up meanwhile.</returns>
    private HashSet<string> Leave(Game game, int hours)
    {
        game.Do(() => game.engine.SetFocused(false));
        var seen = new HashSet<string>();
        for (var hour = 0; hour < hours; hour++)
        {
            Jump(TimeSpan.FromHours(1));
            game.Wait(1);
            seen.UnionWith(game.texts);
        }
        return seen;
    }
}
