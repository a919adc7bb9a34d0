using System.Text;
using Client.Scenarios.Matchmaking;
using Client.Ui.CoreParametersBoosterCardInfoMenu;
using Client.Ui.Equipment.Reaction;
using Client.Ui.Error;
using Client.Ui.LobbyClientState;
using Client.Ui.MainMenu;
using Client.Ui.MatchResult;
using Client.Ui.SearchOpponent;
using Client.Ui.ShopMenu;
using Client.Ui.ShopMenu.CoreParametersBoosters;
using Client.Ui.Views.Equipment;
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Orvex;
using Table = Common.Core.Pool8Match.Ui;

namespace Journeys;

public class EquipmentTests : Journey
{
    private const string Linen = "linen";

    [Fact]
    public void ABoosterIsBoughtOnItsCardShownInTheMatchAndUsedUp()
    {
        var game = Play(account =>
        {
            account.Get<Gems>().Set(500);
            account.Get<Boosters>().state.isSlotOpen = true;
        });
        var screen = game.OpenEquipment(SectionMode.Boosters);
        game.Picture("boosters");
        game.OpenCard(screen.coreParametersBoostersCollectionWidget.cards["champion"]);
        var card = game.Await<CoreParametersBoosterCardInfoMenu>(menu => !menu.inTransition);
        game.Picture("empty booster");
        game.Click(card.getClickRegistrator);
        game.Await<CoreParametersBoostersSectionWidget>();
        game.PressBack();
        game.AwaitGone<ShopMenu>();
        game.Click(card.coreParametersBoostersBuyPackButtonsWidget.buyPackWidgets[0].buyClickRegistrator);
        game.PassReveal();
        game.Click(card.selectClickRegistrator);
        game.AwaitText("Take off");
        game.Picture("booster");
        Assert.True(game.player.hardCurrencyModel.amount < 500);
        game.PressBack();
        game.AwaitGone<CoreParametersBoosterCardInfoMenu>();
        game.PressBack();

        game.OnServer(account => account.Get<Boosters>().SetCoreParametersBoosterCount("champion", 1));
        game.EnterMatch();
        game.AwaitTurn();
        game.Wait(1);
        game.Picture("booster at the table");
        Assert.Contains(game.texts, text => text.Contains('%'));
        game.FinishMatch(isWon: false);
        game.PassResult();

        game.Click(game.OpenEntry().emptyBoosterSlotClickRegistrator);
        game.AwaitText("Get");
        Assert.Null(game.player.deckModel.coreParametersBoosterKey);
    }

    [Fact]
    public void ABoughtEmojiGoesIntoTheSecondSlotAndIsSentAfterARestart()
    {
        var game = Play(account => account.Get<Gems>().Set(20));
        var screen = game.OpenEquipment(SectionMode.Reactions);
        game.Picture("reactions");
        game.Resize(1024, 768);
        game.Picture("reactions in a tall window");
        game.Click<ReactionsSetWidget>(set => set.slots.GetValueOrDefault("cool"));
        var card = game.Await<ReactionCardMenu>(menu => !menu.inTransition);
        game.Picture("for sale");
        game.Click(card.directSaleBuyButton);
        game.PassReveal();
        game.Click(card.selectForDeckClickRegistrator);
        game.AwaitGone<ReactionCardMenu>();
        game.Wait(.5);
        game.Picture("slots");
        game.Click<ReactionsDeckSelectSlotWidget>(choice => choice.activeWidgets[1]);
        Assert.Equal(5, game.player.hardCurrencyModel.amount);

        // the refill after the purchase has made new latches
        game.Click<ReactionsSetWidget>(set => set.slots.GetValueOrDefault("PhraseChinUp"));
        game.AwaitText("A reward from an assistant");
        game.Wait(.5);
        game.Picture("locked phrase");
        game.PressBack();
        game.Click(screen.reactionsCollectionWidget.reactionsDeckWidget.emojiSlotWidgets[1]);
        game.AwaitText("At hand");

        game.Kill().Start().AwaitLogin().EnterMatch();
        game.AwaitTurn();
        game.Click<Table.ReactionsDeckWidget>(deck => deck.GetComponentsInChildren<Common.Ui.Buttons.UiInputClickRegistrator>()[^1]);
        game.Click<Table.ReactionsDeckWidget>(deck => deck.GetComponentsInChildren<Table.EmojiReactionWidget>().ElementAtOrDefault(1)?.clickRegistrator);
        var cool = game.context.reactionsCollectionViewModel.GetEmojiImage("cool");
        game.Await<Table.ReactionShowerWidget>(bubble => bubble.GetComponentsInChildren<Image>().Any(image => image.sprite == cool));
    }

    [Fact]
    public void ANewReactionIsInViewWhenItsTabOpens()
    {
        var game = Play(account => account.Get<Reactions>().UnlockReaction("joy"));
        game.OpenEquipment(SectionMode.Reactions);
        game.Click<ReactionsSetWidget>(set => set.slots.GetValueOrDefault("joy"));
        game.Await<ReactionCardMenu>();
    }

    [Fact]
    public void AnotherTabEndsTheChoiceOfASlot()
    {
        var game = Play();
        var deck = game.player.reactionsDeckModel.phraseSlots.ToArray();
        game.OpenEquipment(SectionMode.Reactions);
        game.Click<ReactionsSetWidget>(set => set.slots.GetValueOrDefault("PhraseThanks"));
        game.Click("Select");
        game.Await<ReactionsDeckSelectSlotWidget>();
        game.Click("Cues");
        game.AwaitText("House cue");
        Assert.Null(game.Find<ReactionsDeckSelectSlotWidget>());
        Assert.Equal(deck, game.player.reactionsDeckModel.phraseSlots);
    }

    [Fact]
    public void AMatchThatLostItsLineTakesOneEnergyAndOneBoosterOnce()
    {
        var game = Play(Equip);
        game.EnterMatch();
        game.Shoot();
        game.CutLine();
        game.Await<ConnectionLostMenu>();
        game.MendLine();
        game.Click("Reconnect");
        game.AwaitLogin().Kill().Start().AwaitLogin();
        Assert.Equal((4, 2), (game.player.assistantsEnergyModel.GetEnergyValue("otto"), game.player.coreParametersBoostersModel.boosters[Linen].count));
    }

    [Fact]
    public void FromTheThirdClubOnTheBotBringsAnAssistantAndABooster()
    {
        var game = Play(account => account.Get<ClubUnlocking>().ForceUnlockClub(2));
        game.Await<MainMenu>();
        game.Run(lobby => new ClubMatchScenario(lobby).Process(new(), clubIndex: 2, null, isFirstMatch: false, searchCancellationEnabled: true));
        var search = game.Await<SearchOpponentMenu>(
            menu => game.Read(menu.opponentParticipantCardWidget).Exists(text => text.EndsWith("glove", StringComparison.Ordinal)));
        var assistant = game.Read(search.opponentParticipantCardWidget.GetComponentInChildren<AssistantCardWidget>()!).Single();
        game.Wait(1.5);
        game.Picture("equipped bot");

        game.FinishMatch(isWon: false);
        game.Await<AssistantWidget>(widget => game.Read(widget) is [var name, _, "+2"] && name == assistant);
    }

    [Fact]
    public void EveryKeyOfTheServerHasItsViewAndItsTexts()
    {
        var game = Play();
        var (player, views) = (game.player, game.context);
        var texts = game.Do<string[]>(() =>
        [
            .. player.cuesCollectionModel.allCues.Keys.Select(views.cueViewModel.GetCue).Select(cue => views.localizationModel.GetText(cue.cueKey)),
            .. views.playerAssistantsViewModel.GetAllOrderedAssistants().SelectMany(view => new[] { view.baseState.assistantFullName, view.baseState.abilityText }),
            .. player.coreParametersBoostersModel.boosters.Keys.Select(views.coreParametersBoostersViewModel.GetBoosterView)
                .SelectMany(booster => booster.buffs.SelectMany(buff => new[] { booster.boosterName, buff.buffName, buff.buffDescription })),
            .. player.reactionsCollectionModel.allPhraseKeys.Select(views.reactionsCollectionViewModel.GetPhraseLocalized),
            .. player.reactionSourceModel.sources.Keys.Select(views.reactionsCollectionViewModel.GetReactionView)
                .SelectMany(reaction => new[] { reaction.sourceView.lockReason, views.reactionsSetsViewModel.FindReactionSetKeyByReaction(reaction.reactionKey) }),
        ]);

        // a key without a text fails the journey by itself
        Assert.All(texts, text => Assert.DoesNotMatch(@"^$|\{|\d\.\d\d", text));
        Assert.Contains(texts, text => text.Contains("30%"));

        var faults = new StringBuilder();
        views.coreConfiguration.cuesConfig.Validate(faults, player.cuesCollectionModel.allCues.Keys.ToDictionary(key => key, views.cueDataModel.GetLevelSpecifications));
        Assert.Equal("", faults.ToString());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void TheRandomPlayerSurvives(int seed)
    {
        var game = Play(account =>
        {
            Equip(account);
            account.Get<Gems>().Set(100);
            account.Get<Assistants>().AddAssistantPoints("otto", 70);
            account.Get<Economy>().Grant([new CueGoodConfig("HarbourCue", 60), new CueGoodConfig("EmberCue", 30)]);
        });
        game.Await<MainMenu>();
        new RandomPlayer(game, seed)
        {
            avoids = button => button.GetComponentInParent<MainMenu>() is { } lobby && button != ((Component)lobby.equipmentcClickRegistrator).sceneObject,
        }.Play(moves: 250);
    }

    private static void Equip(Account account)
    {
        account.Get<Economy>().Grant([new AssistantGoodConfig("otto"), new CoreParametersBoosterGoodConfig(Linen, 3)]);
        account.Get<Deck>().SelectAssistant("otto");
        account.Get<Deck>().SelectCoreParametersBooster(Linen);
    }
}

public class SeasonBoosterTests : Journey
{
    protected override bool hasSeasons => true;

    [Fact]
    public void ABoosterThatOnlyTheBonusRewardsHoldIsFoundInTheSeason()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 15));
        var bonus = game.player.seasonCoreModel.activeSeason!.rewards.bonus;
        BoosterAvailableLocation Locate() => game.context.coreParametersBoostersDataModel.GetBoosterAvailableLocation("rarity");
        Assert.Equal(BoosterAvailableLocation.None, Locate());

        bonus.rewardsGoodVariants = [new CoreParametersBoosterClientGood { boosterKey = "rarity" }];
        Assert.Equal(BoosterAvailableLocation.Season, Locate());

        (bonus.availableRewardsGoods, bonus.rewardsGoodVariants) = (bonus.rewardsGoodVariants, []);
        Assert.Equal(BoosterAvailableLocation.Season, Locate());
    }

    [Fact]
    public void TheSeasonLeavesOneBoosterToTheShopForWhomTheBrawlAsksForOne()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 15));
        Assert.Equal(BoosterAvailableLocation.Shop, game.context.coreParametersBoostersDataModel.GetBoosterAvailableLocation("linen"));
    }
}

public class OfferedCueTests : Journey
{
    protected override bool makesOffers => true;

    [Fact]
    public void AnOffersCueStandsFirstLeadsToTheShopAndGoesWithTheOffer()
    {
        var game = Play();
        var strip = game.OpenEquipment().cuesCollectionWidget;
        game.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        game.Until(() => strip.cards.Keys.First() == "VelvetCue");
        game.AwaitText("1d 23h");
        game.Picture("on offer");

        game.OpenCard(strip.cards["VelvetCue"]);
        game.Await<CueCardInfoMenu>(menu => !menu.inTransition);
        game.Picture("card");
        game.Click("See the offer");
        game.Await<ShopMenu>(menu => !menu.inTransition);
        game.PressBack();
        game.AwaitGone<ShopMenu>();

        Jump(TimeSpan.FromDays(2));
        game.AwaitGone<CueCardInfoMenu>();
        game.Until(() => !strip.cards.ContainsKey("VelvetCue"));
    }
}
