using System.Numerics;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;

namespace Journeys;

public class LevelDeveloperTests() : Journey(allowsCheats: true)
{
    [Fact]
    public void ThePanelChangesTheTableAndWinsTheLevel()
    {
        var game = Enter(2);
        var match = game.level!;
        var (first, second) = (match.balls.objectBalls.First(), match.balls.objectBalls.Last());
        var pocket = game.GetPlaceOnTable((Vector2)match.context.tableConfig.pockets[1].position);

        Pick(CallingInputRequest.CallingSwitchClosedPocket, pocket);
        Assert.True(match.components.closedPockets.IsClosed(1));
        Pick(CallingInputRequest.CallingSwitchBuffedPocket, pocket, menu => menu.buffedPocketDropdown, "AddAttempt");
        Assert.True(match.components.activePocketBuffs.HasBuffOnPocket(1));
        Pick(CallingInputRequest.CallingFrozenBall, game.GetPlace(first));
        Assert.Equal([first], match.balls.frozenBalls);
        Pick(CallingInputRequest.CallingRemoveBall, game.GetPlace(second));
        Assert.DoesNotContain(second, match.balls.objectBalls.Where(ball => !ball.pocketed));
        Pick(CallingInputRequest.CallingAddBall, game.GetPlaceOnTable(new Vector2(.8f, .3f)), menu => menu.addBallDropdown, "gold");
        Assert.Equal(3, match.balls.objectBalls.Count(ball => !ball.pocketed));

        game.Click<MainMenu>(menu => menu.developersClickRegistrator);
        game.Click<DevelopersMenu>(menu => menu.addAtttemptsClickRegistrator);
        game.Picture("panel");
        Assert.True(match.components.leftAttemptsCounter.leftCount > match.context.initialAttemptsCount);
        game.Click<DevelopersMenu>(menu => menu.winClickRegistrator);
        game.Until(() => match.components.sessionResult == true);
        game.WinLevel();
        game.AwaitEpisodesHome();
        game.AwaitText("Level 3");

        void Pick(CallingInputRequest request, Vector2 place, Func<DevelopersMenu, object>? dropdown = null, string option = "")
        {
            game.Click<MainMenu>(menu => menu.developersClickRegistrator);
            game.Click<DevelopersMenu>(menu => menu.callingClickRegistrators[request]);
            if (dropdown != null)
            {
                game.Click<DevelopersMenu>(menu => ((Orvex.Component)dropdown(menu)).GetComponentsInChildren<Orvex.Component>().First(part => part is Orvex.IButton));
                game.Click(option);
            }
            game.Click<DevelopersMenu>(menu => menu.closeClickRegistrator);
            game.AwaitGone<DevelopersMenu>();
            game.Click(place);
            game.Wait(.5);
        }
    }

    [Fact]
    public void TheRandomPlayerSurvivesThePanel() => new RandomPlayer(Enter(22), seed: 1).Roam(moves: 120);

    private Game Enter(int levelNumber)
    {
        var game = Play(account => account.Get<Episodes>().PveSetEpisodesProgress($"{levelNumber}"));
        game.OpenEpisodes();
        game.EnterLevel();
        return game;
    }
}
