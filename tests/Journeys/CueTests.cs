using Client.Core.Dialogs;
using Client.Ui.Equipment;
using Client.Ui.Exchange;
using Client.Ui.LobbyClientState;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.Views.Equipment;
using Common.Core.Common.Ui;
using Common.Core.Pool8Match.Ui;
using Common.GameplayConfigs.Player.Goods;
using Ui.Templates;

namespace Journeys;

public class CueTests : Journey
{
    private const string Harbour = "HarbourCue";

    [Fact]
    public void ANewCueIsAnnouncedAndUpgradedAndLackingChipsAreOffered()
    {
        var game = Play(account => account.Get<Chips>().Set(150));
        game.Await<MainMenu>();
        game.OnServer(account => Give(account, cards: 12));
        game.Until(() => game.Read(game.Find<MainMenu>()!.equipmentCounterBadge) is ["1"]);
        var screen = game.OpenEquipment();
        Assert.Contains("1", game.Read(screen.navigationWidget.GetToggleController(SectionMode.CuesCollection)));
        game.Picture("cues");

        var card = OpenCard(game, Harbour);
        var before = game.Read(card.cueParametersWidget);
        game.Picture("card");
        game.Click(card.upgradeClickRegistrator);
        game.Until(() => game.Read(card.cuePreviewCardWidget).Contains("10/4"));
        game.Until(() => game.Read(card.cuePreviewCardWidget).Contains("8/4"));
        game.Wait(.4);
        game.Picture("upgrade");
        game.Until(() => game.Read(card.cuePreviewCardWidget).Contains("8/8"));
        Assert.True(int.Parse(game.Read(card.cueParametersWidget)[1]) > int.Parse(before[1]));
        Assert.Equal((50, 5), (game.player.softCurrencyModel.amount, game.player.cuesCollectionProgressionModel.points));
        game.Until(() => game.Read(game.Find<LobbyTopMenu>()!.cuesProgressPointsSlotWidget).Exists(text => text.StartsWith('5')));

        var gems = game.player.hardCurrencyModel.amount;
        game.Click(card.upgradeClickRegistrator);
        game.Click<SoftExchangeMenu>(menu => menu.purchaseClickRegistrator);
        game.Until(() => game.Read(card.cuePreviewCardWidget).Contains("0/12"));
        Assert.True(game.player.hardCurrencyModel.amount < gems);

        game.PressBack();
        game.AwaitText("0/12");
        game.Until(() => game.Read(screen.navigationWidget.GetToggleController(SectionMode.CuesCollection)) is ["Cues"]);
    }

    [Fact]
    public void ACueIsComparedAndSelectedUsedUpAndRefilledAtTheEntry()
    {
        var game = Play(account =>
        {
            Give(account, cards: 1);
            account.Get<CueCharges>().state[Harbour].value = 1;
        });
        game.OpenEquipment();
        game.Click(OpenCard(game, Harbour).compareWithSelectedInDeckClickRegistrator);
        var comparison = game.Await<CueCompareWithSelectedInDeckMenu>();
        var now = game.Read(comparison.rows[1]);
        game.Click("Show at top level");
        game.AwaitText("Show as they are");
        var atTop = game.Read(comparison.rows[1]);
        Assert.Equal(now[1], atTop[1]);
        Assert.True(int.Parse(atTop[2]) > int.Parse(now[2]));
        game.Click(comparison.rows[1]);
        game.AwaitText("aiming line");
        game.Wait(.4);
        game.Picture("comparison");
        game.Click(comparison.selectCueClickRegistrator);
        game.AwaitGone<CueCompareWithSelectedInDeckMenu>();
        game.Click<CueCardInfoMenu>(menu => menu.closeClickRegistrator);
        game.AwaitGone<CueCardInfoMenu>();
        game.PressBack();

        game.EnterMatch();
        game.AwaitTurn();
        var charged = GetAimingLineLength(game);
        game.Shoot();
        game.AwaitTurn();
        Assert.True(GetAimingLineLength(game) < charged);
        game.FinishMatch(isWon: false);
        game.PassResult();
        Assert.Equal(0, game.player.cueChargesModel.GetChargeValue(Harbour));

        var chips = game.player.softCurrencyModel.amount;
        var entry = game.OpenEntry();
        game.Click(entry.autoChalkClickRegistrator);
        game.Until(() => game.player.cueChargesModel.IsAutoChargeUp(Harbour));
        Assert.Equal((50, chips - 20), (game.player.cueChargesModel.GetChargeValue(Harbour), game.player.softCurrencyModel.amount));

        game.Click(entry.manageCueClickRegistrator);
        game.Click("Change");
        game.Await<EquipmentMenu>();
        game.Click(OpenCard(game, "HouseCue").selectClickRegistrator);
        game.Until(() => game.player.deckModel.cueKey == "HouseCue");
        game.Wait(.2);
        game.Picture("house cue");
        game.PressBack();
        game.AwaitGone<CueCardInfoMenu>();
        game.PressBack();
        game.Until(() => game.Find<ClubMatchEntryWidget>() is { } shown && game.Read(shown).Contains("House cue"));
    }

    [Fact]
    public void AnEmptyCueIsChargedAtTheTableWithChipsThatGemsMakeUp()
    {
        var game = Play(account =>
        {
            Give(account, cards: 1);
            account.Get<Deck>().state.cueKey = Harbour;
            account.Get<CueCharges>().state[Harbour].value = 0;
            account.Get<Chips>().Set(105);
        });
        var gems = game.player.hardCurrencyModel.amount;
        game.EnterMatch();
        game.AwaitTurn();
        var empty = GetAimingLineLength(game);

        game.Click<OpenCueWidget>(button => button);
        game.Click<ConsumableCueChargeWidget>(charge => charge.chargeUpClickRegistrator);
        var offer = game.Await<CoreSoftCurrencyBuyerMenu>();
        game.Picture("lack at the table");
        game.Click(offer.GetComponentsInChildren<Orvex.IButton>().Last(button => game.Read((Orvex.Component)button).Exists(text => text.Contains("Hard"))));
        game.AwaitText("50/50");
        game.Click<ConsumableCueChargeWidget>(charge => charge.autoChargeUpClickRegistrator);
        game.Wait(.5);
        game.Picture("charged at the table");
        game.PressBack();
        Assert.True(GetAimingLineLength(game) > empty);
        game.FinishMatch(isWon: false);
        game.PassResult();

        game.Quit().Start().AwaitLogin();
        Assert.Equal((0, gems - 1), (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount));
        Assert.Equal((50, true), (game.player.cueChargesModel.GetChargeValue(Harbour), game.player.cueChargesModel.IsAutoChargeUp(Harbour)));
    }

    [Fact]
    public void TheCardChargesACueAndSwitchesTheAutomatic()
    {
        var game = Play(account =>
        {
            Give(account, cards: 1);
            account.Get<CueCharges>().state[Harbour].value = 0;
        });
        game.OpenEquipment();
        var panel = OpenCard(game, Harbour).cueChargePanelWidget;
        game.Click(panel.chargeUpClickRegistrator);
        game.Until(() => game.Read(panel)[0] is not ("0/50" or "50/50"));
        game.AwaitText("50/50");
        game.Click(panel.autoChargeUpSwitchWidget);
        game.Until(() => game.OnServer(account => account.Get<CueCharges>().state[Harbour].isAutoChargeUp));
        Assert.True(panel.autoChargeUpSwitchWidget.GetComponentInChildren<Switch>()!.isOn);
        Assert.Equal(1980, game.player.softCurrencyModel.amount);
    }

    [Fact]
    public void ACueThatThePlayerLacksSaysWhereItIsFoundAndCannotBeSelected()
    {
        var game = Play();
        game.OpenEquipment();
        var card = OpenCard(game, "MasterCue");
        game.Click(card.cueChargePanelWidget.autoChargeUpSwitchWidget);
        game.Picture("locked");
        Assert.Contains("Found in club 6", game.Read(card));
        Assert.DoesNotContain("Select", game.Read(card));
    }

    [Fact]
    public void ARefusedUpgradePlaysNothingAndCostsNothing()
    {
        var game = Play(account => Give(account, cards: 4));
        game.OpenEquipment();
        var card = OpenCard(game, Harbour);
        var before = game.Read(card);
        RefuseNext("UpgradeCue");
        game.Click(card.upgradeClickRegistrator);
        for (var i = 0; i < 10; i++)
        {
            game.Wait(.1);
            Assert.Equal(before, game.Read(card));
        }
        Assert.Equal(2000, game.player.softCurrencyModel.amount);

        game.Click(card.upgradeClickRegistrator);
        game.AwaitText("0/8");
    }

    private static void Give(Account account, int cards) => account.Get<Economy>().Grant(new CueGoodConfig(Harbour, cards));

    private static CueCardInfoMenu OpenCard(Game game, string cueKey)
    {
        game.OpenCard(game.Await<EquipmentMenu>(menu => !menu.inTransition).cuesCollectionWidget.cards[cueKey]);
        return game.Await<CueCardInfoMenu>(menu => !menu.inTransition);
    }

    private static float GetAimingLineLength(Game game) => game.Do(() => Client.Core.Billiard.instance.predictCueContextModel.context.accuracyPredictLengthRange.max);
}
