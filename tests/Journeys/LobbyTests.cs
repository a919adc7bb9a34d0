using System.Numerics;
using Client.Player.IapCurrencyBuyer;
using Client.PlayerEventActions.Actions.GoodsApplied;
using Client.PlayerEventActions.Actions.IapCurrencyBuyerDelayedErrors;
using Client.Scenarios.Events;
using Client.Ui;
using Client.Ui.AppliedGoods;
using Client.Ui.Error;
using Client.Ui.Events;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.ToolTips;
using Client.UI.LockedByTotalClubPoints;
using Common.GameplayConfigs.Player.Goods;
using Orvex;
using Ui.Templates;

namespace Journeys;

public class LobbyTests : Journey
{
    private static readonly (int width, int height)[] _windows = [(1200, 900), (1600, 900), (2000, 900)];

    [Fact]
    public void ANewPlayerFindsTheLobbyWithMusicAndSettledCounters()
    {
        var game = Install().Start();
        game.ChooseAge();
        game.Click("Play");
        game.Click("I agree");

        game.Until(() => game.Find<LobbyTopMenu>() != null);
        var panel = game.Find<LobbyTopMenu>()!;
        Assert.Equal(("2 000", "30"), (Read(panel.softCurrencySlotWidget), Read(panel.hardCurrencySlotWidget)));
        Assert.Equal($"1 {game.player.nicknameModel.nickname}", Read(panel.playerProfileSlotWidget));
        game.Await<MainMenu>();
        Assert.Contains(game.context.coreConfiguration.soundsConfig.lobbyMusicName, game.sounds);
        Assert.False(IsCounting(game));

        foreach (var (width, height) in _windows)
        {
            game.Resize(width, height);
            game.Picture($"lobby {width}x{height}");
            AssertButtonsStandApart(game);
        }
    }

    [Fact]
    public void AToolTipPointsAtItsButtonUntilTheNextPress()
    {
        var game = Play();
        foreach (var (width, height) in _windows)
        {
            game.Resize(width, height);
            var button = game.Await<MainMenu>().socialsLobbyButtonWidget.rect.worldRect;
            game.Click("Friends");

            var toolTip = game.Await<ToolTipWidget>();
            game.Wait(1);
            game.Picture($"tool tip {width}x{height}");
            AssertInWindow(game, toolTip.rect.worldRect);
            var arrow = Assert.Single(toolTip.GetComponentsInChildren<Surface>(), part => part.picture is Art.Theme.Bubble.Arrow).rect.worldRect;
            Assert.Equal(button.center.X, arrow.center.X, tolerance: 1);
            // it is placed while the button is still a little shrunk from the press
            Assert.Equal(button.max.Y, arrow.min.Y, tolerance: 4);

            // down and up within one frame
            game.Do(() =>
            {
                game.engine.pointer.Press(0, Vector2.One);
                game.engine.pointer.Release(0, Vector2.One);
            });
            game.AwaitGone<ToolTipWidget>(seconds: .1);
        }
    }

    [Fact]
    public void ATurnOfTheWheelClosesAToolTip()
    {
        var game = Play();
        game.Click("Friends");
        game.Await<ToolTipWidget>();
        game.Do(() => game.engine.pointer.Wheel(Vector2.One, Vector2.UnitY));
        game.AwaitGone<ToolTipWidget>(seconds: .1);
    }

    [Fact]
    public void AScreenThatOpensByItselfClosesAToolTip()
    {
        var game = Play();
        game.Click("Friends");
        game.Await<ToolTipWidget>();
        game.Do(() => game.context.playerEventActionsCheatsController.AddAction(new IapCurrencyBuyerDelayedErrorAction(new ProcessingFailedException())));
        game.AwaitGone<ToolTipWidget>(seconds: .2);
    }

    [Fact]
    public void ThePressThatClosesAToolTipReachesWhatItHits()
    {
        var game = Play();
        game.Click("Friends");
        game.Await<ToolTipWidget>();

        game.Click("Mini-games");

        game.Await<LockedByTotalClubPointsMenu>();
        game.AwaitText("Opens with 9 club points");
        game.Picture("locked");
        Assert.Null(game.Find<ToolTipWidget>());
        Assert.Null(game.Find<LobbyTopMenu>());
        game.PressBack();
        game.Await<LobbyTopMenu>();
    }

    [Fact]
    public void ACounterTurnsRoundWhenItsAmountChangesOnTheWay()
    {
        var game = Play();
        var chips = game.Await<LobbyTopMenu>().softCurrencySlotWidget;

        game.OnServer(account => account.Get<Chips>().Change(7000));
        Assert.InRange(ReadAmount(chips), 2001, 8999);
        Assert.True(IsCounting(game));
        game.OnServer(account => account.Get<Chips>().Change(-8500));
        game.Wait(1);

        Assert.Equal(500, ReadAmount(chips));
        Assert.False(IsCounting(game));
    }

    [Fact]
    public void APaidPackIsRevealedUnaskedAndThenItsGemsCountUp()
    {
        var game = PlayToTheRevealOfAPaidPack();
        CloseReveal(game);

        game.Until(() => game.Find<LobbyTopMenu>() != null);
        var gems = game.Find<LobbyTopMenu>()!.hardCurrencySlotWidget;
        Assert.Equal(30, ReadAmount(gems));
        game.Until(() => ReadAmount(gems) is > 30 and < 190);
        Assert.True(IsCounting(game));
        game.Wait(1.1);
        Assert.Equal(190, ReadAmount(gems));
        Assert.False(IsCounting(game));
    }

    [Fact]
    public void ARedirectWaitsForTheRevealAndLeadsThroughARestart()
    {
        var game = PlayToTheRevealOfAPaidPack();
        var before = game.player;

        Command("force-redirect");
        game.Wait(3);
        Assert.Null(game.Find<ForceServerRedirectMenu>());
        CloseReveal(game);
        game.Await<ForceServerRedirectMenu>();
        game.Picture("redirect");
        game.Click<ForceServerRedirectMenu>(menu => menu.okClickRegistrator);

        game.Until(() => game.isLoggedIn && game.player != before);
        game.Await<MainMenu>();
        Assert.Equal(190, ReadAmount(game.Await<LobbyTopMenu>().hardCurrencySlotWidget));
    }

    [Fact]
    public void AnErrorIsShownBeforeTheGoodsOfACheatThatCameFirst()
    {
        var game = Play();
        var goods = game.OnServer(account => account.Get<Economy>().Grant(new SoftCurrencyGoodConfig(5)));

        game.context.playerEventActionsCheatsController.AddAction(new GoodsAppliedCheatAction([goods]));
        game.context.playerEventActionsCheatsController.AddAction(new IapCurrencyBuyerDelayedErrorAction(new ProcessingFailedException()));

        game.Click<IapCurrencyBuyErrorMenu>(menu => menu.confirmClickRegistrator);
        game.Await<AppliedGoodsMenu>();
    }

    [Fact]
    public void AWatchedAdIsKeptUntilTheServerHasTakenIt()
    {
        var game = Play();
        game.Do(() => game.globalContext.adMerraService.rewardsStorage.AddReward("token", "placement"));

        RefuseNext("TryAddRewardTokens");
        Assert.Single(game.Quit().Start().AwaitLogin().globalContext.adMerraService.rewardsStorage.rewardTokens);

        Assert.Empty(game.Quit().Start().AwaitLogin().globalContext.adMerraService.rewardsStorage.rewardTokens);
    }

    [Fact]
    public void NothingOfTheLobbyIsSeenOrHitDuringAMatch()
    {
        var game = Play();
        var friends = game.Await<MainMenu>().socialsLobbyButtonWidget.rect.worldRect.center;
        game.EnterMatch();
        game.AwaitTurn();

        Assert.Null(game.Find<MainMenu>());
        Assert.Null(game.Find<LobbyTopMenu>());
        game.Click(friends);
        game.FinishMatch(isWon: true);
        game.PassResult();

        game.Await<MainMenu>();
        game.Await<LobbyTopMenu>();
        game.Wait(1);
        Assert.Null(game.Find<ToolTipWidget>());
        Assert.Contains(game.context.coreConfiguration.soundsConfig.lobbyMusicName, game.sounds);
    }

    [Fact]
    public void ALostServerCoversThePanelAndTheBalancesOutliveIt()
    {
        var game = Play();
        game.OnServer(account => account.Get<Gems>().Change(12));
        var profile = game.Await<LobbyTopMenu>().playerProfileSlotWidget.rect.worldRect.center;

        KillServer();
        var notice = game.Await<ReconnectingMenu>();
        game.Picture("reconnecting");
        Assert.Same(notice, game.Do(() => game.engine.pointer.HitTest(profile)?.GetComponentInParent<ReconnectingMenu>()));
        game.Await<ConnectionLostMenu>();
        StartServer();
        game.Click("Reconnect");

        var panel = game.Await<LobbyTopMenu>();
        Assert.Equal((2000, 42), (ReadAmount(panel.softCurrencySlotWidget), ReadAmount(panel.hardCurrencySlotWidget)));
    }

    [Fact]
    public void ThePanelStaysAndChangesItsSlotsForTheListOfEvents()
    {
        var game = Play();
        var panel = game.Await<LobbyTopMenu>();

        game.Run(lobby => new EventsScenario(lobby).Process());
        game.Until(() => panel.backButtonSlotWidget.sceneObject.activeSelf);
        Assert.False(panel.backButtonSlotWidget.isShown);
        game.Await<EventsMenu>();
        game.Click("Tournament");
        game.Await<ToolTipWidget>();
        game.Picture("events");
        Assert.Equal("Events", Read(panel.currentMenuNameSlotWidget));
        Assert.Null(game.Find<PlayerProfileSlotWidget>());
        game.Click(panel.backButtonSlotWidget.clickRegistrator);

        game.AwaitGone<EventsMenu>();
        game.Until(() => panel.playerProfileSlotWidget.isShown);
        game.AwaitGone<BackButtonSlotWidget>(seconds: .1);
        Assert.Null(game.Find<ToolTipWidget>());
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void TheRandomPlayerSurvives(int seed) => new RandomPlayer(Play(), seed).Play(moves: 100);

    private Game PlayToTheRevealOfAPaidPack()
    {
        var game = Play(account => account.Get<IapCurrency>().state.keys.Add("gems_1"));
        game.Await<DeferredIapProcessedMenu>();
        game.Picture("paid pack");
        game.Click<DeferredIapProcessedMenu>(menu => menu.confirmClickRegistrator);
        game.Until(() => game.Find<AppliedGoodsMenu>() != null);
        Assert.Null(game.Find<LobbyTopMenu>());
        game.Wait(3);
        game.Picture("reveal");
        return game;
    }

    private static void CloseReveal(Game game) => game.Click(game.engine.screenSize / 2);

    private static string Read(Component widget) => string.Join(' ', widget.GetComponentsInChildren<Text>().Select(text => text.text));

    private static int ReadAmount(CurrencySlotWidget slot) => int.Parse([.. Read(slot).Where(char.IsDigit)]);

    private static bool IsCounting(Game game) => game.sounds.Contains(game.context.coreConfiguration.soundsConfig.hardCurrencyCounterChangeSoundName);

    private static void AssertInWindow(Game game, Rect rect) =>
        Assert.True(rect.min is { X: >= 0, Y: >= 0 } && Vector2.Min(rect.max, game.engine.screenSize) == rect.max, $"{rect} leaves the window");

    private static void AssertButtonsStandApart(Game game)
    {
        var buttons = game.FindAll<Component>().Where(part => part is IButton).Select(part => part.sceneObject).Distinct().ToList();
        foreach (var (index, button) in buttons.Index())
        {
            var rect = button.rect.worldRect;
            AssertInWindow(game, rect);
            Assert.DoesNotContain(buttons.Skip(index + 1), other =>
                Vector2.Min(rect.max, other.rect.worldRect.max) - Vector2.Max(rect.min, other.rect.worldRect.min) is { X: > 1, Y: > 1 });
        }
    }
}
