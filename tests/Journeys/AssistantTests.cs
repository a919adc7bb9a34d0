using Client.Ui.AssistantCardInfoMenu;
using Client.Ui.AssistantRewardsProgressMenu;
using Client.Ui.Equipment;
using Client.Ui.Exchange;
using Client.Ui.MatchResult;
using Client.Ui.Roads;
using Client.Ui.SearchOpponent;
using Client.Ui.Views.Equipment;
using Common.GameplayConfigs.Player.Goods;
using Orvex;

namespace Journeys;

public class AssistantTests : Journey
{
    private const string Vera = "vera";

    [Fact]
    public void AnAssistantAddsToAWinRunsEmptyAndIsRechargedCellByCell()
    {
        var game = Play(account =>
        {
            Hire(account, energy: 1);
            account.Get<Economy>().Grant(new AssistantsEnergyTokensGoodConfig(3));
        });
        var entry = game.OpenEntry();
        game.Click(entry.equipAssistantClickRegistrator);
        game.Await<EquipmentMenu>(menu => !menu.inTransition);
        game.Picture("assistants");
        game.Click(OpenCard(game, Vera).selectClickRegistrator);
        game.AwaitText("Selected");
        game.PressBack();
        game.AwaitGone<AssistantCardInfoMenu>();
        game.PressBack();
        game.AwaitGone<EquipmentMenu>();
        game.Picture("entry");

        game.Click(entry.startMatchClickRegistrator);
        Assert.Contains("Vera", game.Read(game.Await<SearchOpponentMenu>()));
        game.FinishMatch(isWon: true);
        var result = game.Await<MatchResultMenu>(menu => ((Component)menu.continueClickRegistrator).sceneObject.activeSelf);
        game.Wait(1);
        game.Picture("result");
        Assert.Contains("+220", game.Read(result));
        Assert.Contains("+2", game.Read(result.GetComponentInChildren<AssistantWidget>()!));
        game.PassResult();
        Assert.Equal((2120, 2, 0), (game.player.softCurrencyModel.amount, game.player.assistantsProgressionModel.GetPoints(Vera), GetEnergy(game)));

        var gems = game.player.hardCurrencyModel.amount;
        game.OpenEquipment(SectionMode.Assistants);
        var card = OpenCard(game, Vera);
        game.Picture("empty");
        game.Click(card.rechargeClickRegistrator);
        game.Click<AssistantsEnergyTokensExchangeMenu>(menu => menu.purchaseClickRegistrator);
        for (var cells = 1; cells <= 5; cells++)
            game.Until(() => card.GetComponentsInChildren<EnergyValue>().Count(cell => cell.isFull) == cells);
        game.Until(() => !game.Read(card).Contains("Recharge"));
        Assert.Equal((gems - 4, 0, 5), (game.player.hardCurrencyModel.amount, game.player.assistantsEnergyTokensModel.tokensAmount, GetEnergy(game)));
    }

    [Fact]
    public void TheEntryRechargesTheDecksAssistant()
    {
        var game = Play(account =>
        {
            Hire(account, energy: 0);
            account.Get<Deck>().SelectAssistant(Vera);
        });
        var entry = game.OpenEntry();
        game.Click(entry.rechargeAssistantClickRegistrator);
        game.Click<AssistantsEnergyTokensExchangeMenu>(menu => menu.purchaseClickRegistrator);
        game.Click(entry.manageAssistantClickRegistrator);
        Assert.Equal(5, GetEnergy(game));
        game.Click("Change");
        game.AwaitText("Otto, the gentleman");
    }

    [Fact]
    public void TheRoadUnlocksWhatWasReachedAndEachRewardIsClaimedOnce()
    {
        var game = Play(account =>
        {
            Hire(account, energy: 5);
            account.Get<Assistants>().AddAssistantPoints(Vera, 10);
        });
        var road = OpenRoad(game, Vera);
        Assert.All(road.stops, stop => Assert.Equal(RewardLook.Locked, stop.look));
        game.Until(() => game.player.assistantsProgressionModel.GetLastWatchedPoints(Vera) == 10);
        game.Wait(.5);
        game.Picture("road");

        foreach (var index in new[] { 1, 0 })
        {
            game.Click<AssistantRewardsProgressMenu>(menu => menu.stops[index].widget?.card);
            game.PassReveal();
            game.Until(() => road.stops[index].look == RewardLook.Collected);
        }
        Assert.False(game.IsInReach(road.stops[0].widget!.card));
        game.Click<AssistantRewardsProgressMenu>(menu => menu.stops[2].widget?.card);
        game.AwaitText("Still ahead");
        Assert.Equal(2, game.player.assistantsProgressionModel.GetRewardsClaimedCount(Vera));
    }

    [Fact]
    public void LeavingTheRoadAtOnceStillReportsThePoints()
    {
        var game = Play(account =>
        {
            Hire(account, energy: 5);
            account.Get<Assistants>().AddAssistantPoints(Vera, 500);
        });
        OpenRoad(game, Vera);
        game.Wait(1.2);
        game.PressBack();
        game.AwaitGone<AssistantRewardsProgressMenu>(seconds: 1);
        Assert.Equal(120, game.player.assistantsProgressionModel.GetLastWatchedPoints(Vera));
        game.AwaitText("Top level");
    }

    [Fact]
    public void OneThatThePlayerLacksHasACardAndARoadButCannotBeSelected()
    {
        var game = Play();
        game.OpenEquipment(SectionMode.Assistants);
        var card = OpenCard(game, "felix");
        game.Picture("locked");
        Assert.DoesNotContain("Select", game.Read(card));
        game.Click(card.assistantOpenProgressClickRegistrator);
        game.Wait(2);
        game.Click<AssistantRewardsProgressMenu>(menu => menu.stops[0].widget?.card);
        game.AwaitText("Still ahead");
    }

    private static void Hire(Account account, int energy)
    {
        account.Get<Economy>().Grant(new AssistantGoodConfig(Vera));
        account.Get<Assistants>().state.owned[Vera].charge.energy = energy;
    }

    private static int GetEnergy(Game game) => game.player.assistantsEnergyModel.GetEnergyValue(Vera);

    private static AssistantCardInfoMenu OpenCard(Game game, string assistantKey)
    {
        game.OpenCard(game.Await<EquipmentMenu>().assistantsCollectionWidget.cards[assistantKey]);
        return game.Await<AssistantCardInfoMenu>(menu => !menu.inTransition);
    }

    private static AssistantRewardsProgressMenu OpenRoad(Game game, string assistantKey)
    {
        game.OpenEquipment(SectionMode.Assistants);
        game.Click(OpenCard(game, assistantKey).assistantOpenProgressClickRegistrator);
        return game.Await<AssistantRewardsProgressMenu>();
    }
}
