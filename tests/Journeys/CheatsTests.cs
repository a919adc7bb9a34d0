using Client.Cheats;
using Client.Core;
using Client.Ui.AppliedGoods;
using Client.Ui.Cheats;
using Client.Ui.Error;
using Client.Ui.EulaMenu;
using Client.Ui.MainMenu;
using Common.GameplayProtocols.Player.Cheats;
using Orvex;

namespace Journeys;

public class CheatsTests() : Journey(allowsCheats: true)
{
    [Fact]
    public void ADeveloperSetsChipsOpensABoxAndShiftsTheClock()
    {
        var game = Play();
        game.Await<MainMenu>();
        game.Picture("button");
        var menu = Open(game);
        game.Click("Apply");
        game.AwaitText("No command selected");
        Choose(game, CommandType.SetSoftCurrency);
        game.Picture("command");
        game.Type("777");
        Apply(game);
        Assert.Equal(777, game.player.softCurrencyModel.amount);

        var before = game.player.timer.utcNow;
        Choose(game, CommandType.ShiftServerTimeByDays);
        Apply(game);
        Assert.Equal(1, (game.player.timer.utcNow - before).TotalDays, .01);

        Choose(game, CommandType.UnlockCue);
        game.Click("Apply");
        game.AwaitText("There is no such cue");
        Assert.Equal("cueKey", menu.inputField.text);

        foreach (var withABronzeBox in (CommandType[])[CommandType.AddSlotLootBox, CommandType.OpenLootBox])
        {
            Choose(game, withABronzeBox);
            Apply(game);
        }
        Assert.Equal("bronze", game.player.slotLootBoxesModel.GetRewardPresetKey(0));

        Choose(game, CommandType.OpenLootBoxAt);
        game.Click("Boxes");
        game.Click("gold");
        game.Picture("keys");
        Assert.Equal("gold 0", menu.inputField.text);
        Apply(game);
        game.Click(menu.closeClickRegistrator);
        game.AwaitGone<CheatsMenu>();
        game.PassReveal();
    }

    [Fact]
    public void TheMenuShieldsTheTableAndWinsItsMatch()
    {
        var game = Play();
        game.EnterMatch();
        game.AwaitTurn();
        var menu = Open(game);
        var grip = new System.Numerics.Vector2(88 * game.engine.density, game.engine.screenSize.Y * .7f);
        game.Drag(grip, grip with { Y = 0 });
        game.Wait(.5);
        Assert.Equal(Pool8States.Control, game.Do(() => Billiard8Pool.instance!.state));

        Choose(game, CommandType.WinMatch);
        Apply(game);
        game.Picture("over a match");
        Choose(game, CommandType.WinMatch);
        game.Click("Apply");
        game.AwaitText("Exception: Something went wrong");
        game.Click(menu.closeClickRegistrator);
        game.PassResult();
        Assert.Equal(1, game.player.statsModel.wonMatches);
    }

    [Fact]
    public void TheSampleGoodsAreRevealedOnANewAccount()
    {
        var game = Play();
        var menu = Open(game);
        Choose(game, CommandType.ApplyGoods);
        Apply(game);
        game.Click(menu.closeClickRegistrator);

        game.Await<AppliedGoodsMenu>();
        game.Until(() =>
        {
            game.Click(game.engine.screenSize / 2);
            game.Wait(.5);
            return game.Find<AppliedGoodsMenu>() == null;
        }, seconds: 600, "the last good");
    }

    [Theory]
    [InlineData(CommandType.SetGodMode, 1_000_000)]
    [InlineData(CommandType.CreateAveragePlayer, 20_000)]
    public void APresetRestartsIntoAnAccountThatCanBePlayed(CommandType preset, long chips)
    {
        var game = Play();
        Open(game);
        Choose(game, preset);
        game.AwaitRestart(() => game.Click("Apply"));

        Assert.Equal(chips, game.player.softCurrencyModel.amount);
        new RandomPlayer(game, seed: 1) { avoids = IsCheatsButton }.Roam(moves: 40);
    }

    [Fact]
    public void ANicknameLeadsIntoItsAccountAndLogoutToANewOne()
    {
        var other = CreateAccount(account => account.Get<Nickname>().SetNickname("Ottoline"));
        var game = Play();
        Open(game);
        Choose(game, CommandType.LoginByNickname);
        game.Type("Nobody");
        game.Click("Apply");
        game.AwaitText("NoAccountByNicknameException");

        Choose(game, CommandType.LoginByNickname);
        game.Type("Ottoline");
        game.Click("Apply");
        game.Until(() => game.account == other);
        game.Quit().Start();
        game.Click("I agree");
        Open(game.AwaitLogin());
        Choose(game, CommandType.Logout);
        game.Click("Apply");
        game.Await<EulaMenu>();
    }

    [Fact]
    public void TheTestCrashIsReportedWithAllItsValues()
    {
        var game = Play();
        game.expectsCrash = true;
        Open(game);
        Choose(game, CommandType.Crash);
        game.Click("Apply");

        game.Await<CrashMenu>();
    }

    [Fact]
    public void TheButtonHidesWhenItIsHeldAndTheFrameRateShows()
    {
        var game = Play();
        var menu = Open(game);
        Choose(game, CommandType.ShowFPS);
        game.Click("Apply");
        game.Click(menu.closeClickRegistrator);
        game.AwaitGone<CheatsMenu>();
        game.Wait(.5);
        var overlay = game.Await<CheatsOverlayMenu>();
        Assert.Equal(2, overlay.GetComponentsInChildren<Text>().Count());

        var place = overlay.cheatsButton.rect.worldRect.center;
        foreach (var isVisible in new[] { false, true })
        {
            game.Drag(place, place, frames: 200);
            game.Wait(.1);
            Assert.Equal(isVisible, overlay.cheatsButton.sceneObject.activeSelf);
        }
        Assert.Null(game.Find<CheatsMenu>());
    }

    [Fact]
    public void TheRandomPlayerSurvives()
    {
        var game = Play();
        var menu = Open(game);
        var crash = ((Component)menu.commandButtons.Single(button => button.command == CommandType.Crash).click).sceneObject;
        new RandomPlayer(game, seed: 1) { avoids = thing => thing == crash || thing == ((Component)menu.closeClickRegistrator).sceneObject }.Roam(moves: 100);
    }

    private static bool IsCheatsButton(SceneObject thing) => thing.GetComponentInParent<CheatsOverlayMenu>() != null;

    private static CheatsMenu Open(Game game)
    {
        game.Click<CheatsOverlayMenu>(overlay => overlay.cheatsButton);
        return game.Await<CheatsMenu>();
    }

    private static void Choose(Game game, CommandType command)
    {
        game.Click("Commands");
        var button = game.Find<CheatsMenu>()!.commandButtons.Single(button => button.command == command).click;
        game.ScrollTo(button);
        game.Click(button);
    }

    private static void Apply(Game game)
    {
        game.Click("Apply");
        game.Until(() => game.Find<CheatsMenu>()!.inputField.text == "" && game.texts.Any(text => text.EndsWith("completed successfully")));
    }
}

public class NoCheatsTests : Journey
{
    [Fact]
    public void ThereIsNoButtonAndTheServerRefuses()
    {
        var game = Play();
        game.Await<MainMenu>();
        Assert.Null(game.Find<CheatsOverlayMenu>());
        Assert.Empty(game.player.cheatsModel.lootBoxKeys);

        var cheat = game.Do(() => game.player.cheatsController.SetSoftCurrencyAmount(1));
        game.Until(() => cheat.isFinished);
        Assert.IsType<CommandExecutionFailedException>(cheat.exception);
    }
}
