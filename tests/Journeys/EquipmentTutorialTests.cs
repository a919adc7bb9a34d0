using System.Collections;
using Client.Scenarios;
using Client.Scenarios.Equipment;
using Client.Scenarios.SelectCueTutorial;
using Client.Scenarios.SelectWithUpgradeCue;
using Client.Ui.AssistantCardInfoMenu;
using Client.Ui.CoreParametersBoosterCardInfoMenu;
using Client.Ui.Equipment;
using Client.Ui.LobbyClientState;
using Client.Ui.MainMenu;
using Client.Ui.TutorialOverlay;
using Client.Ui.Views.Equipment;
using Common.GameplayConfigs.Player.Goods;
using Lesson = LocalServer.Features.Step;

namespace Journeys;

public class EquipmentTutorialTests : Journey
{
    private const string Harbour = "HarbourCue";

    [Theory]
    [InlineData("vera", 1600, 720)]
    [InlineData("felix", 1200, 900)]
    public void TheFirstAssistantIsExplainedOnceAndAKillStartsItAgain(string key, int width, int height)
    {
        var game = Learn(Lesson.Assistant, new AssistantGoodConfig(key));
        game.OpenEquipment(SectionMode.Assistants);
        game.ReadHint("Assistants join you");
        game.AwaitTutorialSteps("OpenAssistant", 1, 2);
        game.Kill().Start().AwaitLogin().Resize(1600, 720);
        game.OnServer(account => account.Get<Economy>().Grant(
            [new AssistantGoodConfig("otto"), new AssistantGoodConfig("ines"), new AssistantGoodConfig("bruno"), new AssistantGoodConfig("mei")]));

        game.OpenEquipment(SectionMode.Assistants);
        game.ReadHint("Assistants join you");
        game.ReadHint("one of your assistants");
        game.Resize(width, height);
        game.FollowHand();
        game.AwaitText("what your assistant does");
        Assert.True(game.player.assistantsCollectionModel.IsAssistantWatched(key));
        foreach (var hint in (string[])["what your assistant does", "takes energy", "Play together", "Take your assistant along"])
            game.ReadHint(hint);
        game.Click<AssistantCardInfoMenu>(card => card.selectClickRegistrator);
        game.Until(() => game.player.deckModel.assistantKey == key);
        game.AwaitTutorialSteps("OpenAssistant", 1, 2, 1, 2, 3, 4, 5, 6, 7, 8);

        game.Kill().Start().AwaitLogin().OpenEquipment(SectionMode.Assistants);
        Assert.Null(game.Find<TutorialOverlayMenu>());
    }

    [Fact]
    public void ABoosterThatArrivesClosesItsCardAndIsExplainedOnce()
    {
        var game = Learn(Lesson.Booster);
        game.OnServer(account => account.Get<Boosters>().state.isSlotOpen = true);
        game.OpenCard(game.OpenEquipment(SectionMode.Boosters).coreParametersBoostersCollectionWidget.cards["champion"]);
        game.Await<CoreParametersBoosterCardInfoMenu>();
        game.OnServer(account => account.Get<Economy>().Grant(new CoreParametersBoosterGoodConfig("linen", 5)));

        game.ReadHint("Boosters make any cue better");
        Assert.Null(game.Find<CoreParametersBoosterCardInfoMenu>());
        game.PressBack();
        game.ReadHint("one of your boosters");
        game.FollowHand();
        game.AwaitText("how many you have");
        game.PressBack();
        foreach (var hint in (string[])["how many you have", "values of your cue", "The higher the level"])
            game.ReadHint(hint);
        game.AwaitText("Select it, and");
        game.Wait(.5);
        var select = game.Await<CoreParametersBoosterCardInfoMenu>().selectStep.hole;
        game.Click(game.Do(() => select.worldRect.center));
        game.Until(() => game.player.deckModel.coreParametersBoosterKey == "linen");
        game.AwaitTutorialSteps("GloveReceived", 1, 2, 3, 4, 5, 6, 7, 8);

        game.PressBack();
        game.AwaitGone<CoreParametersBoosterCardInfoMenu>();
        game.Wait(1);
        Assert.Equal((true, null), (game.Find<EquipmentMenu>() != null, game.Find<TutorialOverlayMenu>()));
    }

    [Fact]
    public void AnUpgradeThatFallsDueIsLedThroughAndIgnoredClicksDontCloseTheNextCard()
    {
        var game = Learn(Lesson.Upgrade);
        game.OpenEquipment();
        game.OnServer(account => account.Get<Economy>().Grant(new CueGoodConfig(Harbour, 4)));
        game.FollowHand();
        var card = game.Await<CueCardInfoMenu>();
        game.Click(card.closeBackgroundClickRegistrator);
        Assert.Contains("Upgraded", game.Read(card.cueParametersWidget.rows[0]));
        Assert.False(game.IsInReach(card.cueParametersWidget.rows[0]));
        game.Picture("upgrade");
        game.FollowHand();
        game.AwaitGone<CueCardInfoMenu>();
        game.AwaitGone<EquipmentMenu>();
        game.AwaitTutorialSteps("UpgradeCue", 1, 2, 3);
        Assert.Equal((1, true), (game.context.cueDataModel.GetLevelIndex(Harbour), game.player.upgradeCueTutorialModel.isFinished));

        game.OpenCard(game.OpenEquipment().cuesCollectionWidget.cards[Harbour]);
        game.Wait(2);
        Assert.DoesNotContain("Upgraded", game.Read(card.cueParametersWidget.rows[0]));
        game.Click<CueCardInfoMenu>(again => again.closeClickRegistrator);
    }

    [Fact]
    public void TheSelectCueTutorialPutsTheNewCueIntoTheDeck()
    {
        var game = Learn(Lesson.SelectCue, new CueGoodConfig(Harbour, 1));
        game.Run(lobby => Over(lobby, new SelectCueTutorialScenario(lobby, new(lobby.globalContext, "SelectCueInDeck"))));
        game.ReadHint("All your cues");
        game.ReadHint("your new cue");
        game.FollowHand();
        game.FollowHand();
        game.AwaitGone<EquipmentMenu>();
        game.AwaitTutorialSteps("SelectCueInDeck", 1, 2, 3, 4, 5);
        Assert.Equal((Harbour, true), (game.player.deckModel.cueKey, game.player.selectCueTutorialModel.isFinished));
    }

    [Fact]
    public void TheSelectWithUpgradeTutorialGoesOnAfterAFailedPurchase()
    {
        var game = Learn(Lesson.SelectCue, new CueGoodConfig(Harbour, 4));
        RefuseNext("UpgradeCue", new Common.GameplayProtocols.Player.CueGiftTutorial.CueIsAlreadyUnlockedException());
        game.Run(lobby => Over(lobby, new SelectWithUpgradeCueTutorialScenario(lobby, new(lobby.globalContext, "SelectUpgradeCue"))));
        game.ReadHint("All your cues");
        game.ReadHint("your new cue");
        game.Wait(.5);
        game.Picture("cue cards");
        game.FollowHand();
        game.ReadHint("what a cue can do");
        game.Wait(.5);
        game.Picture("upgrade hint");
        game.FollowHand();
        game.FollowHand();
        game.AwaitGone<EquipmentMenu>();
        game.AwaitTutorialSteps("SelectUpgradeCue", 1, 2, 3, 3, 4, 5, 6);
        Assert.Equal((Harbour, 0), (game.player.deckModel.cueKey, game.context.cueDataModel.GetLevelIndex(Harbour)));
    }

    [Fact]
    public void TheRandomPlayerSurvivesATutorial()
    {
        var game = Learn(Lesson.Booster, new CoreParametersBoosterGoodConfig("linen", 5));
        game.OpenEquipment(SectionMode.Boosters);
        new RandomPlayer(game, seed: 1).Roam(moves: 40);
        Assert.True(game.player.coreParametersBoosterSelectTutorialModel.isFinished);
    }

    private static IEnumerator Over(LobbyMainFlowScenariosContext lobby, CueTutorial tutorial)
    {
        var showing = lobby.mainFlowMenuManager.StartShowMenu<EquipmentMenu, EquipmentMenu.Context>(new(lobby.scenariosContext.equipmentViewModel.GetEquipmentView()));
        yield return tutorial.Process(showing);
        lobby.mainFlowMenuManager.StartHideCurrentMenu(showing.result.hideMenuHandler);
    }

    private Game Learn(Lesson step, params IGoodConfig[] goods)
    {
        var game = Play(account =>
        {
            account.Get<Onboarding>().state.due = [step];
            account.Get<Economy>().Grant(goods);
        });
        game.Await<MainMenu>();
        return game;
    }
}
