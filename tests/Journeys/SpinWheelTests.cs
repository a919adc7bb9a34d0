using System.Numerics;
using Client.Ui.AppliedGoods;
using Client.Ui.Error;
using Client.Ui.Events;
using Client.Ui.MainMenu;
using Client.Ui.SpinWheel;
using Client.Ui.Utilities.SpinWheelAngle;
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Orvex;

namespace Journeys;

public class SpinWheelTests : Journey
{
    private const int Jackpot = 7;

    private readonly LoadedDice _dice;

    public SpinWheelTests() : this(new LoadedDice())
    {
    }

    private SpinWheelTests(LoadedDice dice) : base(random: dice) => _dice = dice;

    [Fact]
    public void NinePointsOpenTheWheelAndItsFreeSpinLeadsToThePremiumOne()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 4));
        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.disabledToolTipClickRegistrator);
        game.PlayMatch(isWon: true);
        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.clickRegistrator);
        game.Await<EventsMenu>();
        game.Picture("events");
        game.Click("Lucky wheel");
        var wheel = game.Await<SpinWheelMenu>();
        game.Wait(6);
        game.Picture("basic");

        var (chips, gems) = (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount);
        LoadDice(WheelType.Basic, sector: 2);
        Drag(game, wheel, toRight: true, frames: 4);
        Assert.Equal(2, AwaitRest(game, wheel));
        game.Picture("prize");
        game.Await<AppliedGoodsMenu>(menu => menu.GetComponentsInChildren<Text>().Any(text => text.text.EndsWith("250", StringComparison.Ordinal)));
        game.PassReveal();
        Assert.Equal(WheelType.Premium, wheel.type);
        game.Wait(1.5);
        game.Picture("premium");

        game.Click("Buy a spin");
        game.Click("Buy");
        game.PassReveal();
        LoadDice(WheelType.Premium, Jackpot);
        game.Click("Spin");
        Assert.Equal(Jackpot, AwaitRest(game, wheel));
        game.Picture("jackpot");
        Assert.Contains("Jackpot!", game.texts);
        game.PassReveal();
        Assert.Equal((chips + 250, gems + 500), (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount));
        game.AwaitText("Buy a spin");
        Jump(TimeSpan.FromDays(1));
        game.Until(() => wheel.type == WheelType.Basic);

        game.Quit();
        Jump(TimeSpan.FromDays(1));
        Assert.Equal(WheelType.Basic, game.Start().AwaitLogin().Await<SpinWheelMenu>().type);
        game.Quit().Start().AwaitLogin().Wait(3);
        Assert.Null(game.Find<SpinWheelMenu>());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThePointerRestsOnThePrizeWhicheverWayTheWheelIsFlicked(bool toRight)
    {
        var game = Play(account => Prepare(account, tickets: 7));
        var wheel = OpenWheel(game);
        for (var sector = 0; sector < 8; sector++)
        {
            LoadDice(WheelType.Basic, sector);
            Drag(game, wheel, toRight, frames: 4);
            Assert.Equal(sector, AwaitRest(game, wheel));
            game.PassReveal();
            // the free spin goes first
            Assert.Equal(7 - sector, game.context.spinWheelDataModel.GetStoredTickets(WheelType.Basic));
        }
    }

    [Fact]
    public void ASlowDragTurnsTheWheelButSpendsNothing()
    {
        var game = Play(account => Prepare(account));
        var wheel = OpenWheel(game);
        var angle = wheel.rotationRootWidget.spinWheelAngle;
        var before = angle.normalizedAngle;
        Drag(game, wheel, toRight: true, frames: 30);
        Assert.InRange(angle.normalizedAngle - before, .15, .25);
        game.Click(wheel.rotationRootWidget);
        game.Wait(1);
        Assert.Equal((State.Idle, 1), (angle.state, game.player.spinWheelModel.freeSpinCount));

        game.Click(wheel.infoButtonClickRegistrator);
        game.AwaitText("On the lucky wheel");
        game.Wait(1);
        game.Picture("prizes");
    }

    [Fact]
    public void ARefusedSpinRunsOutAndACutLineLosesNoPrize()
    {
        var game = Play(account => Prepare(account));
        OpenWheel(game);
        RefuseNext("SpinBasicWheelForFree");
        game.Click("Spin");
        game.AwaitText("Good luck");
        game.Until(() => game.texts.Contains("Spin"));
        Assert.Null(game.Find<AppliedGoodsMenu>());

        var chips = game.player.softCurrencyModel.amount;
        LoadDice(WheelType.Basic, sector: 2);
        server.onRequest += CutLine;
        game.Click("Spin");
        game.Await<ConnectionLostMenu>();
        server.onRequest -= CutLine;
        game.MendLine();
        game.Click("Reconnect");
        game.Await<MainMenu>();
        Assert.Equal((0, chips + 250), (game.player.spinWheelModel.freeSpinCount, game.player.softCurrencyModel.amount));

        void CutLine(Account account, string request) => game.CutLine();
    }

    [Fact]
    public void APaidTicketThatWasRefusedArrivesWithTheNextLogin()
    {
        var game = Play(account =>
        {
            Prepare(account);
            account.Get<SpinWheel>().SpinBasicWheelForFree();
        });
        OpenWheel(game);
        RefuseNext("ApplyPremiumTicket");
        game.Click("Buy a spin");
        game.Click("Buy");
        game.Wait(3);
        Assert.Null(game.Find<AppliedGoodsMenu>());

        game.Quit().Start().AwaitLogin();
        game.Click<DeferredIapProcessedMenu>(menu => menu.confirmClickRegistrator);
        game.PassReveal();
        Assert.Equal(1, game.context.spinWheelDataModel.GetStoredTickets(WheelType.Premium));
    }

    [Fact]
    public void ATicketBringsTheBasicWheelBack()
    {
        var game = Play(account =>
        {
            Prepare(account);
            account.Get<SpinWheel>().SpinBasicWheelForFree();
        });
        var wheel = OpenWheel(game);
        Assert.Equal(WheelType.Premium, wheel.type);
        game.OnServer(account => account.Get<Economy>().Grant(new WheelTicketsGoodConfig(WheelType.Basic, 1)));
        game.Until(() => wheel.type == WheelType.Basic);
    }

    private static void Prepare(Account account, int tickets = 0)
    {
        account.Get<Clubs>().SetClubPoints(0, 9);
        if (tickets > 0)
            account.Get<Economy>().Grant(new WheelTicketsGoodConfig(WheelType.Basic, tickets));
    }

    private static SpinWheelMenu OpenWheel(Game game)
    {
        game.Click<MainMenu>(menu => menu.eventsPromotionsLobbyWidget.clickRegistrator);
        return game.Await<SpinWheelMenu>();
    }

    /// <summary>Across the upper half, by about a fifth of a turn.</summary>
    private static void Drag(Game game, SpinWheelMenu menu, bool toRight, int frames)
    {
        game.Wait(.3);
        var wheel = menu.rotationRootWidget.rect.worldRect;
        var (middle, reach) = (wheel.center + new Vector2(0, wheel.size.Y * .3f), new Vector2(wheel.size.X * (toRight ? .22f : -.22f), 0));
        game.Drag(middle - reach, middle + reach, frames);
    }

    /// <returns>The sector under the pointer.</returns>
    private static int AwaitRest(Game game, SpinWheelMenu menu)
    {
        var wheel = menu.rotationRootWidget;
        game.Until(() => wheel.spinWheelAngle.state == State.Deceleration);
        game.Until(() => wheel.spinWheelAngle.state == State.Idle);
        game.Wait(.3);
        return game.Do(() => wheel.sectors.Index().MaxBy(sector => sector.Item.vfxPrizePosition.Y).Index);
    }

    private void LoadDice(WheelType type, int sector)
    {
        var config = server.content.Get<SpinWheel.Config>();
        var sectors = type == WheelType.Basic ? config.basic : config.premium;
        _dice.next = (sectors.Take(sector).Sum(before => before.weight) + .5) / sectors.Sum(any => any.weight);
    }

    private sealed class LoadedDice() : Random(1)
    {
        public double? next { get; set; }

        protected override double Sample()
        {
            var sample = next ?? base.Sample();
            next = null;
            return sample;
        }
    }
}
