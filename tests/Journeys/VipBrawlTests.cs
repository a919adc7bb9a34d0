using Client.Ui.Clubs;
using Client.Ui.CoreParametersBoosterCardInfoMenu;
using Client.Ui.Equipment;
using Client.Ui.Events;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.VipBrawl;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.VipBrawl.Facade;
using Quarn;
using Table = Common.Core.Pool8.UI.MainMenu;

namespace Journeys;

public class VipBrawlTests : MatchEventJourney
{
    private static readonly DateTimeOffset _start = new TestClock().GetUtcNow();
    private static readonly TimeSpan _untilTheEnd = TimeSpan.FromHours(120.5);

    [Fact]
    public void APassHolderWinsClimbsAndWearsTheCrown()
    {
        var game = Play(account =>
        {
            KnowEvents(account);
            account.Get<Economy>().Grant(new CoreParametersBoosterGoodConfig("linen", 5));
        });
        game.Click<MainMenu>(menu => menu.playClickRegistrator);
        game.Click<ClubSelectionMatchMenu>(menu => menu.rightClickRegistrator);
        Picture(game, "among the clubs");
        game.Click<VipBrawlEventWidget>(entry => entry.playButton);
        game.Await<GeneralMenu>();
        Picture(game, "no pass");
        game.Click<GeneralMenu>(menu => menu.infoButton);
        game.AwaitText("The best 10 players");
        Picture(game, "rules");
        game.PressBack();
        game.Click("Get the pass");
        game.Await<PassOfferMenu>();
        Picture(game, "pass");
        game.Click<PassOfferMenu>(menu => menu.buyButton);
        game.Click("Buy");
        game.Until(() => GetOwnIndex(game) == 49);
        Picture(game, "last place");

        game.Click("Play");
        game.AwaitText("The dress code asks for a booster");
        Picture(game, "dress code");
        game.Click<EventMatchEntryWidget>(entry => entry.chooseBoosterClickRegistrator);
        game.OpenCard(game.Await<EquipmentMenu>().coreParametersBoostersCollectionWidget.cards["linen"]);
        game.Click("Select");
        game.AwaitText("Take off");
        game.PressBack();
        game.AwaitGone<CoreParametersBoosterCardInfoMenu>();
        game.PressBack();
        game.Click<EventMatchEntryWidget>(entry => entry.startMatchClickRegistrator);
        FinishMatch(game, isWon: true);
        PassResult(game);
        game.Wait(1.7);
        game.Picture("climbing");
        game.Until(() => GetOwnIndex(game) < 49);
        Picture(game, "climbed");
        var own = game.Find<TableWidget>()!.rows[GetOwnIndex(game)!.Value].widget!;
        Assert.All(own.GetComponentsInChildren<Orvex.CanvasGroup>(), group => Assert.Equal(1, group.alpha));

        game.OnServer(account => account.Get<VipBrawl>().AddVipBrawlProgress("Event01", 22));
        Jump(_start + _untilTheEnd + TimeSpan.FromSeconds(10) - clock.GetUtcNow());
        game.AwaitText("Counting the wins");
        Picture(game, "summing up");
        Jump(TimeSpan.FromMinutes(3));
        game.AwaitText("The brawl is over");
        game.Until(() => GetOwnIndex(game) == 1);
        Picture(game, "final");
        game.PressBack();
        game.AwaitText("place in the brawl: 2. Your prize: Gold crown");
        Picture(game, "crown");
        game.Click<EventEndMenu>(menu => menu.backgroundButton);
        game.Await<ClubSelectionMatchMenu>();
        game.AwaitGone<VipBrawlEventWidget>();
        game.Wait(1);
        game.PressBack();
        game.Await<MainMenu>();
        Picture(game, "crowned in the lobby");

        OpenEvent(game, "Win streak");
        StartSearch(game);
        game.Wait(2);
        game.Picture("crowned in the search");
        Assert.NotNull(game.Await<Table>().GetComponentInChildren<CrownWidget>());
        Picture(game, "crowned at the table");
    }

    [Fact]
    public void TheCrownsOfARefreshedTableSayWhoWinsThem()
    {
        var game = Play(HoldPass);
        OpenEvent(game, "VIP brawl");
        game.Until(() => GetOwnIndex(game) != null);
        StartSearch(game);
        game.Await<Table>();
        Picture(game, "table");
        GiveUp(game);
        PassResult(game);
        game.Wait(2);

        game.Click<TableWidget>(table => table.rows.ElementAtOrDefault(1)?.widget?.crownBadgeButton);
        game.AwaitText("Places 2 to 3 win this crown.");
        Picture(game, "crown tool tip");
    }

    [Fact]
    public void ABoardWithoutThePlayerListsTheOthers()
    {
        var game = Play();
        var table = game.Do(() => game.context.vipBrawlViewModel.leaderboardContextFactory.Create(
            new() { topPlayers = [CreateOther(9), CreateOther(7)], currentPlayer = null }, rewards: []));
        Assert.Equal([(1, 9), (2, 7)], table.rows.Select(row => (row.placeNumber, row.winsCount)));
        Assert.Null(table.playerIndex);

        static LeaderboardData.PlayerData CreateOther(int wins) => new() { nickname = new() { text = "Sam" }, avatar = new(), winsCount = wins };
    }

    [Fact]
    public void ASearchThatTheGameDiedInIsEndedAtTheNextLoginAndThePassPlaysOn()
    {
        var game = Play(HoldPass);
        OpenEvent(game, "VIP brawl");
        game.Until(() => GetOwnIndex(game) != null);
        StartSearch(game);
        game.Until(() => game.OnServer(account => !account.Get<MatchFinder>().isFree));

        Assert.True(game.Kill().Start().AwaitLogin().player.matchFinderModel.hasSearchInfo);

        OpenEvent(game, "VIP brawl");
        game.Until(() => GetOwnIndex(game) != null);
        StartSearch(game);
        game.Await<Table>();
    }

    [Fact]
    public void AMatchThatOutlastsTheBrawlIsRejoinedAndTheResultComesAtALaterLogin()
    {
        Jump(_untilTheEnd - TimeSpan.FromMinutes(4));
        var game = Play(HoldPass);
        OpenEvent(game, "VIP brawl");
        game.Until(() => GetOwnIndex(game) != null);
        StartSearch(game);
        game.Await<Table>();
        game.Kill();
        Jump(TimeSpan.FromMinutes(10));
        FinishMatch(game.Start(), isWon: true);
        PassResult(game);
        game.Await<MainMenu>();

        game.Kill().Start().Await<EventEndMenu>();
        game.AwaitText("Your final place: 48.");
        Picture(game, "no crown");
        game.Click<EventEndMenu>(menu => menu.backgroundButton);
        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.clickRegistrator);
        game.Await<EventsMenu>();
        Assert.Null(game.player.vipBrawlFacade.currentCrownKey);
    }

    [Fact]
    public void TokensAndAPassThatWerePaidElsewhereArriveInTheLobby()
    {
        var game = Play(account =>
        {
            KnowEvents(account);
            account.Get<IapCurrency>().state.keys.AddRange(["bullseye_tokens", "brawl_pass"]);
        });
        game.Click<Client.Ui.Error.DeferredIapProcessedMenu>(menu => menu.confirmClickRegistrator);
        game.PassReveal();
        game.Click<Client.Ui.Error.DeferredIapProcessedMenu>(menu => menu.confirmClickRegistrator);

        game.Until(() => game.player.vipBrawlFacade.activeState.isPassPurchased);
        Assert.Equal(3, game.player.bullsEyePaidTokensModel.tokensAmount);
        Picture(game, "banner");
    }

    [Fact]
    public void ThePassOfferGetsItsPriceWhenASlowStoreAnswers()
    {
        LateStore store = null!;
        var game = Install(CreateAccount(KnowEvents));
        game.changeLayers = layers => layers with { store = store = new LateStore(layers.store!) };
        OpenEvent(game.Start().AwaitLogin(), "VIP brawl");
        game.Click("Get the pass");
        game.Await<PassOfferMenu>();
        game.AwaitText("…");

        game.Do(store.Answer);
        string? price = null;
        game.Until(() => (price = game.player.iapCurrencyBuyerModel.GetPriceString("brawl_pass")) != null);
        game.AwaitText(price!);
    }

    [Fact]
    public void TheRandomPlayerSurvives()
    {
        var game = Play(HoldPass);
        OpenEvent(game, "VIP brawl");
        new RandomPlayer(game, seed: 1).Roam(moves: 120);
    }

    private static int? GetOwnIndex(Game game) => game.Find<TableWidget>()?.rows.Index().Where(row => row.Item.selected).Select(row => (int?)row.Index).FirstOrDefault();

    private sealed class LateStore(IPurchasing store) : IPurchasing
    {
        private Action? _answer;

        public string activeStore => store.activeStore;

        public void Initialize(IStoreListener listener, IReadOnlyList<ProductDefinition> products) => _answer = () => store.Initialize(listener, products);

        public void Answer() => _answer!();
    }
}
