using Client.Core;
using Client.Core.Cues;
using Client.Core.Dialogs;
using Client.Core.Forfeits;
using Client.Core.Menus;
using Client.Core.Players;
using Common.Core.Common.Ui;
using Common.Ui.Buttons;
using Match.Tests.EightBall;
using Orvex;
using Charge = Common.Core.Pool8Match.Participant.CueCharges.Context.ConsumableCharge;

namespace Match.Tests.Presentation.Local;

public sealed class DialogsTests : IDisposable
{
    private const string CueDialog = "Pool8CoreCueChargeDialog";

    private readonly Charge _charge = new() { currentChargesCount = 2, maxChargesCount = 5, chargeUpSoftCurrencyPrice = 100 };
    private readonly TestMatch _test;

    public DialogsTests()
    {
        _test = new TestMatch(change: parameters =>
        {
            var player = parameters.context.playerParticipant;
            player.cueCharges.charge = _charge;
            player.softCurrency.amount = 60;
            player.hardCurrency.amount = 10;
            player.softCurrencyBuyer = new() { softSales = [new() { hardCurrencyPrice = 1, rewardAmount = 10 }] };
            return parameters;
        });
        _test.StepUntil(() => _test.match.state == Pool8States.Control);
    }

    private static Common.Core.MenuManager menuManager => CoreMenuMangerStaticContainer.instance!;

    [Fact]
    public void MissingCoinsForAChargeAreBoughtWithGems()
    {
        var player = _test.match.participants[0];
        var menu = Show<Pool8CoreCueChargeMenu>(CueDialog);
        Click(menu.GetComponentInChildren<ConsumableCueChargeWidget>()!.chargeUpClickRegistrator);
        Assert.Equal(2, _charge.currentChargesCount);

        var offer = menuManager.GetPanelComponent<CoreSoftCurrencyBuyerMenu>("CoreSoftExchangePanel");
        Click(offer.GetComponentsInChildren<UiInputClickRegistrator>().Single(click => click.GetComponentsInChildren<Text>().Any(label => label.text.Contains('4'))));
        Assert.Equal(5, _charge.currentChargesCount);
        Assert.Equal((0, 6), (player.softCurrencyModel.amount, player.hardCurrencyModel.amount));

        // there is nothing left to charge
        Click(menu.GetComponentInChildren<ConsumableCueChargeWidget>()!.chargeUpClickRegistrator);
        Assert.Equal(6, player.hardCurrencyModel.amount);
    }

    [Fact]
    public void NothingLiesOverTheEndOfAMatch()
    {
        var menu = Show<Pool8CoreCueChargeMenu>(CueDialog);
        Click(menu.GetComponentInChildren<ConsumableCueChargeWidget>()!.chargeUpClickRegistrator);
        var offer = menuManager.GetPanelComponent<CoreSoftCurrencyBuyerMenu>("CoreSoftExchangePanel").sceneObject;
        Assert.True(offer.activeSelf);
        _test.match.FinishMatchByCheat(false);
        _test.StepUntil(() => !offer.activeSelf && menuManager.activeDialogsNames.Count == 0);
    }

    [Fact]
    public void AutoChargeIsSwitchedByTheMatch()
    {
        var menu = Show<Pool8CoreCueChargeMenu>(CueDialog);
        Click(menu.GetComponentInChildren<ConsumableCueChargeWidget>()!.autoChargeUpClickRegistrator);
        Assert.True(_charge.isAutoChargeUp);
    }

    [Fact]
    public void GivingUpLosesTheMatch()
    {
        var dialog = Show<ForfeitConfirmUi>(ForfeitConfirmUi.DialogName);
        Click(dialog.GetComponentsInChildren<UiInputClickRegistrator>().Single(click => click.name == "Forfeit"));
        Assert.Equal(1, _test.match.matchResult!.winnerPlayerIndex);
        Assert.Empty(menuManager.activeDialogsNames);
    }

    [Fact]
    public void APictureLeadsToItsPlayer()
    {
        var opponent = _test.engine.scenes.Get(BilliardScene.Name)!.Find<Pool8MatchPlayersUi>()!.GetComponentsInChildren<Pool8PlayerUi>()[1];
        Click(opponent.GetComponentInChildren<UiInputClickRegistrator>()!);
        Assert.Contains("Marlo", menuManager.GetDialogComponent<CorePlayerInfoDialog>(CorePlayerInfoDialog.DialogName)
            .GetComponentsInChildren<Text>().Select(text => text.text));
    }

    public void Dispose() => _test.Dispose();

    private T Show<T>(string name) where T : class
    {
        menuManager.ShowDialog(name);
        Settle();
        return menuManager.GetDialogComponent<T>(name);
    }

    private void Click(IClickRegistrator button)
    {
        _test.Click((UiInputClickRegistrator)button);
        Settle();
    }

    /// <summary>Menus that still move take no touches, and in slow frames they move slowly.</summary>
    private void Settle()
    {
        for (var i = 0; i < 12; i++)
            _test.Step();
    }
}
