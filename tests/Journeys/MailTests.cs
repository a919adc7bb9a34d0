using Client.Ui.LobbyTopMenu;
using Client.Ui.Mail;
using Client.Ui.MainMenu;

namespace Journeys;

public class MailTests : Journey
{
    private const string Gift = "good_accrual_welcome";

    [Fact]
    public void ReadingLowersTheBadgeAndClaimRevealsTheGift()
    {
        var game = Play();
        Assert.Equal("3", Badge(game));
        var chips = game.player.softCurrencyModel.amount;

        Open(game, Gift);
        game.AwaitText("Unread: 2 of 3");
        game.Picture("gift");
        game.Click<GoodAccrualLetterContentWidget>(letter => letter.summaryWidget.containers[1].toolTipcClickRegistrator);
        game.Wait(.5);
        game.Picture("tool tip");
        game.Click("Claim");
        game.PassReveal();
        game.AwaitText("Claimed");
        game.Picture("claimed");
        Assert.False(game.IsInReach(game.Await<GoodAccrualLetterContentWidget>().summaryWidget.containers[1]));
        Assert.True(game.player.softCurrencyModel.amount >= chips + 500);

        game.Click("What's new");
        game.AwaitText("The doors are open");
        game.AwaitText("Unread: 1 of 3");
        game.Picture("patch note");
        game.PressBack();
        game.Await<MainMenu>();
        Assert.Equal("1", Badge(game));
    }

    [Fact]
    public void AClaimOnACutLineIsPaidOnce()
    {
        var game = Play();
        var chips = game.player.softCurrencyModel.amount;
        Open(game, "patch_note");
        game.AwaitText("Unread: 1 of 3");
        server.onRequest += (_, request) =>
        {
            if (request.EndsWith("Consume"))
                game.CutLine();
        };
        game.Click("Claim");
        game.Wait(1);
        Assert.Equal(chips, game.player.softCurrencyModel.amount);
        game.Kill().MendLine();

        Open(game.Start().AwaitLogin(), "patch_note");
        game.AwaitText("Claimed");
        Assert.Equal(chips + 250, game.player.softCurrencyModel.amount);
    }

    [Fact]
    public void ALetterExpiresWhileOpenAndTheNewestTakesItsPlace()
    {
        var game = Play();
        Open(game, Gift);
        Wait(1);
        Command($"send-message {game.account.publicId} 0:01:00 The lamp needs a new bulb.");
        game.AwaitText("Unread: 3 of 4");
        game.Click<MailMenu>(menu => menu.lettersWidgets.First().Value);
        game.AwaitText("The lamp needs a new bulb.");
        game.Picture("message");
        Command($"send-gift {game.account.publicId} 70 0 Sorry about the dark.");
        game.AwaitText("Unread: 3 of 5");

        Jump(TimeSpan.FromMinutes(2));
        game.AwaitText("Sorry about the dark.");
        game.AwaitText("Unread: 2 of 4");
    }

    [Fact]
    public void ALetterThatExpiresWhileItIsMarkedAsReadGivesWay()
    {
        var game = Play();
        Open(game, Gift);
        Wait(1);
        Command($"send-message {game.account.publicId} 0:01:00 Gone in a minute.");
        game.AwaitText("Unread: 3 of 4");
        server.calendar.SetOffset(TimeSpan.FromMinutes(2));
        game.Click(game.Find<MailMenu>()!.lettersWidgets.First().Value);
        game.AwaitText("Unread: 2 of 3");
        game.Await<GoodAccrualLetterContentWidget>();
    }

    [Fact]
    public void TheFirstLetterEndsTheEmptyLook()
    {
        var game = Play(account => account.Get<PatchNotes>().state.version = int.MaxValue);
        Jump(TimeSpan.FromDays(31));
        game.Await<MainMenu>();
        game.Click<MailSlotWidget>(slot => slot.clickRegistrator);
        game.Await<EmptyContentWidget>();
        game.Picture("empty");

        Command($"send-gift {game.account.publicId} 100 5 For you.");
        game.AwaitText("For you.");
    }

    [Fact]
    public void TheRandomPlayerSurvives()
    {
        var game = Play();
        Open(game, Gift);
        new RandomPlayer(game, seed: 1).Roam(moves: 60);
    }

    private static string Badge(Game game) => game.Do(() => game.Await<MailSlotWidget>().GetComponentInChildren<Orvex.Text>()!.text);

    private static void Open(Game game, string letterKey)
    {
        game.Await<MainMenu>();
        game.Click<MailSlotWidget>(slot => slot.clickRegistrator);
        game.Await<MailMenu>();
        game.Wait(.2);
        game.Click<MailMenu>(menu => menu.lettersWidgets[letterKey]);
        game.Wait(.2);
    }
}
