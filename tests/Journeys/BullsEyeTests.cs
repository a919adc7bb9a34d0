using Client.Core.Modes;
using Client.Ui.BullsEyeCore;
using Client.Ui.Events;
using Client.Ui.MainMenu;
using Common.Core.Common.Ui;
using ControlState = Common.Core.Components.ControlState.State;
using MatchTable = Client.Core.Billiard;

namespace Journeys;

public class BullsEyeTests : Journey
{
    protected override bool hasEvents => true;

    [Fact]
    public void AFreeShotWinsAPaidTableFollowsAndTheNextDayBringsAFreeShot()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 8));
        game.OnServer(account => account.Get<Clubs>().SetClubPoints(0, 12));
        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.clickRegistrator);
        game.Click("Bull's-eye");
        game.AwaitText("Your free shot");
        game.Wait(1);
        game.Picture("free table");

        var chips = game.player.softCurrencyModel.amount;
        Hit(game, ring: 1);
        game.Await<BullsEyeCollectRewardsMenu>();
        game.Picture("collect");
        game.Click("Claim");
        game.PassReveal();
        Assert.Equal((chips + 100, 0), (game.player.softCurrencyModel.amount, game.player.bullsEyeFreeTokensModel.tokensAmount));

        game.AwaitText("The prize table");
        Assert.DoesNotContain("Play", game.texts);
        game.Wait(1);
        game.Picture("no tokens");
        game.Click<BullsEyePrepareMenu>(menu => menu.buyTokensClickRegistrator);
        game.Click("Buy");
        game.PassReveal();
        Hit(game, ring: 0);
        game.Click("Claim");
        game.PassReveal();
        game.AwaitText("The prize table");
        game.Wait(1);
        game.Picture("a ring is won");
        Assert.Equal((chips + 1100, 2), (game.player.softCurrencyModel.amount, game.player.bullsEyePaidTokensModel.tokensAmount));

        game.Click<BullsEyePrepareMenu>(menu => menu.closeBackgroundClickRegistrator);
        game.Await<BullsEyePrepareSimplifiedMenu>();
        game.Picture("small menu");
        Jump(TimeSpan.FromDays(1));
        Assert.Equal(0, game.player.bullsEyeFreeTokensModel.tokensAmount);
        game.Click<BullsEyePrepareSimplifiedMenu>(menu => menu.closeClickRegistrator);
        game.Await<EventsMenu>();
        game.Until(() => game.player.bullsEyeFreeTokensModel.tokensAmount == 1);
        game.Picture("events");
        game.Click("Bull's-eye");
        game.Click("Free shot");
        game.AwaitText("Your free shot");
    }

    [Fact]
    public void ARewardThatWasLeftIsOfferedOnceInTheLobby()
    {
        var game = OpenAtLogin();
        var gems = game.player.hardCurrencyModel.amount;
        Hit(game, ring: 3);
        game.Await<BullsEyeCollectRewardsMenu>();
        game.CutLine();
        game.Await<Client.Ui.Error.ConnectionLostMenu>();
        game.MendLine();
        game.Click("Reconnect");

        game.Await<BullsEyeDeferredRewardsMenu>();
        game.Picture("deferred");
        game.Click("Claim");
        game.PassReveal();
        game.Kill().Start().AwaitLogin();
        game.Wait(2);
        Assert.Null(game.Find<BullsEyeDeferredRewardsMenu>());
        Assert.Equal(gems + 3, game.player.hardCurrencyModel.amount);
    }

    [Fact]
    public void TheTableOpensAtEachLoginUntilTheFreeShotIsPlayedAndGivingUpPlaysIt()
    {
        var game = OpenAtLogin();
        game.Kill().Start().Await<BullsEyePrepareMenu>();
        game.Click("Play");
        game.Await<BullsEyeAttemptMenu>();
        game.Wait(1);
        game.Picture("attempt");
        game.Close();
        game.AwaitText("Give up the shot?");
        game.Wait(.5);
        game.PressBack();
        game.AwaitGone<BullsEyeForfeitMenu>();
        game.Click<BullsEyeAttemptMenu>(menu => menu.settingClickRegistrator);
        game.Click<CoreSettingsMenu>(menu => menu.gameOptionsWidget.leftHandedOptionWidget.secondOptionClickRegistrator);
        game.Until(() => game.player.clientPrefsModel.isLeftHanded);
        game.Click<CoreSettingsMenu>(menu => menu.forfeitClickRegistrator);
        game.Await<BullsEyeForfeitMenu>();
        game.Picture("forfeit");
        game.Click("Give up");

        game.Await<MainMenu>();
        Assert.Equal((0, false), (game.player.bullsEyeFreeTokensModel.tokensAmount, game.player.bullsEyeModel.hasDeferredRewards));
    }

    [Fact]
    public void ARefusedStartOrResultLeadsBackToTheMenu()
    {
        var game = OpenAtLogin();
        RefuseNext("StartFreeAttempt");
        game.Click("Play");
        game.AwaitGone<BullsEyePrepareMenu>();
        game.Await<BullsEyePrepareMenu>();
        Assert.Equal(1, game.player.bullsEyeFreeTokensModel.tokensAmount);

        RefuseNext("ApplyAttemptResult");
        Hit(game, ring: 4);
        game.Await<BullsEyePrepareMenu>();
        Assert.False(game.player.bullsEyeModel.hasDeferredRewards);
    }

    [Fact]
    public void TheRandomPlayerSurvives()
    {
        var game = OpenAtLogin();
        game.OnServer(account => account.Get<BullsEyePaidTokens>().Set(5));
        new RandomPlayer(game, seed: 1).Roam(moves: 80);
    }

    private Game OpenAtLogin()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 12));
        game.Await<BullsEyePrepareMenu>();
        return game;
    }

    /// <summary>Plays the shot with the pointer, while the ring is as large as the table and those inside it are gone.</summary>
    private static void Hit(Game game, int ring)
    {
        game.Click("Play");
        game.Until(() => MatchTable.instance.controlStateModel.state == ControlState.Controlling);
        game.Wait(1);
        var radiuses = game.context.coreConfiguration.bullsEyePveConfig.bullsEyeTableConfigs[game.player.bullsEyeModel.tableIndex].targetAreaRadiuses;
        float[] usual = [.. radiuses];
        Array.Clear(radiuses);
        radiuses[ring] = 10;
        game.PullSlider();
        game.Until(() => BullsEyePve.instance!.hasResult);
        usual.CopyTo(radiuses, 0);
    }
}
