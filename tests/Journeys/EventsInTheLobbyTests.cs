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

    [Theory]
    [InlineData(24, "The win streak ends tomorrow")]
    [InlineData(48, "Three days left in the brawl")]
    [InlineData(98, "The brawl's last hours")]
    public void AnAbsentPlayerIsReminded(int hours, string title)
    {
        var game = Play(HoldPass);
        game.Do(() => game.engine.SetFocused(false));
        var seen = new HashSet<string>();
        for (var hour = 0; hour < hours; hour++)
        {
            Jump(TimeSpan.FromHours(1));
            game.Wait(1);
            seen.UnionWith(game.texts);
        }
        Assert.Contains(title, seen);
    }

    [Fact]
    public void LockedEventsNameTheirClubPoints()
    {
        var game = Play();
        game.Run(lobby => new Client.Scenarios.Events.EventsScenario(lobby).Process());
        game.Click("VIP brawl");
        game.AwaitText("70");
        Picture(game, "locked");
        Assert.Null(game.Find<GeneralMenu>());
    }
}
