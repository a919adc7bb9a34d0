using Client.Ui;
using Client.Ui.AppliedGoods;
using Client.Ui.LobbyTopMenu;
using Client.Ui.Pve;
using Client.Ui.Pve.EpisodeBallsCollections;
using Client.Ui.Pve.Episodes;
using Common.Core.Pve.Api;
using Common.Core.Pve.UI;
using Common.DataTypes.Pve;
using Common.Ui.Graphics.FlyingParticles;
using Lobby = Client.Ui.MainMenu.MainMenu;

namespace Journeys;

public class EpisodeTests : EpisodeJourney
{
    [Fact]
    public void NinePointsOpenTheEpisodesAndTheFirstWinSendsGemsFlying()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 8));
        game.Click<Lobby>(menu => menu.pveLobbyButtonWidget);
        game.AwaitText("Earn 9 club points");
        game.OnServer(account => account.Get<Clubs>().SetClubPoints(0, 9));
        game.AwaitText("Tricky tables");
        game.Wait(2);
        game.Picture("lobby");

        game.Click<Lobby>(menu => menu.pveLobbyButtonWidget);
        game.Await<PveReadyToStartTutorialMenu>();
        game.Picture("welcome");
        game.Click("Let's go");
        game.AwaitEpisodesHome();
        game.Picture("first home");
        Assert.False(game.IsInReach(game.Find<PveEnergySlotWidget>()!.clickRegistrator));
        game.OnServer(account => account.Get<EnergyFreePeriod>().state.endUtc = DateTime.UnixEpoch);
        game.Until(() => game.Read(game.Find<PveEnergySlotWidget>()!).Any(text => text.StartsWith("10")));

        var gems = game.player.hardCurrencyModel.amount;
        game.EnterLevel(() => game.Picture("first level lobby"));
        game.ClearTable();
        game.AwaitText("Continue");
        // the likes that unspent shots turn into come with the second level
        Assert.True(game.Await<LeftAttemptsAmountWidget>().currentAmount > 0);
        game.Wait(.5);
        game.Click("Continue");
        game.AwaitEpisodesHome();
        game.Until(() => game.Find<TargetParticlesFlyingWidget>() != null);
        game.Wait(.8);
        game.Picture("gems fly");
        game.AwaitText("Level 2");
        game.AwaitText("Crowd Favourite");
        Assert.True(game.player.hardCurrencyModel.amount > gems);

        var energy = game.Find<PveEnergySlotWidget>()!;
        var before = game.Read(energy);
        game.Wait(61);
        Assert.Equal(9, game.player.pveEnergyTicketsModel.amount);
        Assert.NotEqual(before, game.Read(energy));
        Jump(TimeSpan.FromMinutes(5));
        game.Until(() => game.isLoggedIn && game.player.pveEnergyTicketsModel.amountFull);

        game.Quit().Start().AwaitLogin();
        game.Click<Lobby>(menu => menu.pveLobbyButtonWidget);
        game.AwaitText("Level 2");
        game.Wait(2);
        Assert.Null(game.Find<PveReadyToStartTutorialMenu>());
    }

    [Fact]
    public void AFinishedEpisodeGivesItsBallBothRewardsAndItsGallery()
    {
        var game = Open(1, account => WinOnServer(account, 14));
        game.EnterLevel();
        game.WinLevel();
        game.Await<PveEpisodeFinishMenu>();
        game.Wait(3);
        game.Picture("finish");
        game.Click<PveEpisodeFinishMenu>(menu => menu.claimButton);
        game.Await<AppliedGoodsMenu>();
        game.Wait(2);
        game.Picture("keepsake");
        game.PassReveal();
        game.AwaitText("Level 16");
        game.Wait(8);
        game.Picture("second episode");

        var gems = game.player.hardCurrencyModel.amount;
        game.Click("All episodes");
        var card = game.Await<EpisodesSectionWidget>().cards["episode1"];
        game.Wait(1);
        game.Picture("episodes");
        CollectAtTheSecondTry(game, () => game.Click(card.widget!.episodeRewardWidget.collectClickRegistrator));
        Assert.Equal(gems + 10, game.player.hardCurrencyModel.amount);
        game.Click(card.widget!.clickRegistrator);
        game.Await<PveEpisodeGalleryMenu>();
        game.Picture("gallery");
        game.PressBack();

        game.Click("Collections");
        game.Wait(1);
        game.Picture("collections");
        game.Click<EpisodeBallsCollectionsSectionWidget>(section => section.cards["episode1"].widget?.clickRegistrator);
        game.Await<PveEpisodeBallsCollectionDetailsMenu>();
        game.Wait(1);
        game.Picture("collection");
        Assert.Equal(10, game.texts.Count(text => text == "New"));
        CollectAtTheSecondTry(game, () => game.Click<PveEpisodeBallsCollectionDetailsMenu>(menu => menu.rewardClickRegistrator));
        game.Await<PveEpisodeBallsCollectionDetailsMenu>();
        game.PressBack();
        game.AwaitGone<PveEpisodeBallsCollectionDetailsMenu>();
        game.Wait(1);
        var tabs = game.Await<NavigationWidget>();
        Assert.Equal(["All episodes"], game.Read(tabs.GetToggleController(Client.Ui.Views.Pve.SectionMode.Episodes)));
        Assert.Equal(["Collections"], game.Read(tabs.GetToggleController(Client.Ui.Views.Pve.SectionMode.EpisodeBallsCollections)));
    }

    [Fact]
    public void ALockedEpisodeNamesTheConditionThatIsMissing()
    {
        var game = Open(5, account => account.Get<ClubUnlocking>().ForceUnlockClub(2));
        game.Click("All episodes");
        ClickCard("episode4");
        game.AwaitText("Finish episode 3 to play this one.");
        game.Wait(.5);
        game.Picture("locked by an episode");
        ClickCard("episode5");
        game.AwaitText("Open club 4 in eight-ball");

        void ClickCard(string episodeKey) => game.Click(game.Await<EpisodesSectionWidget>().cards[episodeKey].widget!);
    }

    [Fact]
    public void AfterTheLastLevelNothingIsLeftToPlayAndNoEventBegins()
    {
        var game = Open(90, account => account.Get<ClubUnlocking>().ForceUnlockClub(4));
        game.EnterLevel();
        game.WinLevel();
        game.Await<PveEpisodeFinishMenu>();
        game.Wait(3);
        game.Click<PveEpisodeFinishMenu>(menu => menu.claimButton);
        game.PassReveal();
        game.AwaitText("You have cleared every table");
        game.Picture("no more levels");

        game.Quit();
        Jump(TimeSpan.FromDays(10));
        game.Start().AwaitLogin().Wait(2);
        game.ReturnToLobby();
        game.OpenEpisodes();
        game.AwaitText("You have cleared every table");
        Assert.Empty(game.FindAll<Client.Ui.Pve.Events.EventPreviewWidget>());
    }

    [Fact]
    public void WithoutEnergyAnAdStartsOneLevelAndARefillTheNextWithABoughtBooster()
    {
        var game = Open(5, account =>
        {
            account.Get<PveEnergy>().Set(0);
            account.Get<ExtraHitsBooster>().Set(0);
        });
        OpenLevelLobby(game);
        PressPlay(game);
        game.Await<PveEnergyTicketsFullRechargeOfferMenu>();
        game.Picture("energy offer");
        game.Click("One try");
        game.Click("Claim");
        game.Until(() => game.level != null);
        game.AwaitLevelTurn();
        game.GiveUpLevel();
        game.AwaitEpisodesHome();
        Assert.Equal((0, StartGems), (game.player.pveEnergyTicketsModel.amount, game.player.hardCurrencyModel.amount));

        OpenLevelLobby(game);
        game.Click<PveEpisodeMatchLobbyMenu>(menu => menu.GetBoosterSelectWidget(PveMetaBoosterType.ExtraHits).clickRegistrator);
        game.Await<PveBoosterEmptyTicketsOfferMenu>();
        game.Picture("booster offer");
        game.Click<PveBoosterEmptyTicketsOfferMenu>(offer => offer.purchaseClickRegistrator);
        game.PassReveal();
        game.Await<PveEpisodeMatchLobbyMenu>();
        game.Picture("booster chosen");
        PressPlay(game);
        game.Await<PveEnergyTicketsFullRechargeOfferMenu>();
        Assert.DoesNotContain("One try", game.texts);
        game.Click("Refill");
        game.Until(() => game.level != null);
        game.AwaitLevelTurn();
        Assert.Equal([BuffType.AddAttempt], game.level!.components.activePocketBuffs.GetActiveBuffs().Distinct());
        Assert.Equal(
            (9, 2, StartGems - 15),
            game.OnServer(account => (account.Get<PveEnergy>().amount, account.Get<ExtraHitsBooster>().count, account.Get<Gems>().amount)));
    }

    [Fact]
    public void AFreePeriodThatEndsAsPlayIsPressedIsExplainedAndTakesNothing()
    {
        var game = Open(5, account => account.Get<EnergyFreePeriod>().Extend(TimeSpan.FromMinutes(5)));
        OpenLevelLobby(game);
        game.Click<PveEpisodeMatchLobbyMenu>(menu => menu.GetBoosterSelectWidget(PveMetaBoosterType.ExtraHits).clickRegistrator);
        game.CutLine();
        server.Transact(() => game.account.Get<EnergyFreePeriod>().state.endUtc = DateTime.UnixEpoch);
        PressPlay(game);
        game.Wait(.5);
        game.MendLine();
        game.AwaitText("Your free energy has just run out");
        game.Picture("refusal");
        Assert.Equal((10, 3), GetTickets());

        PressPlay(game);
        game.Until(() => game.level != null);
        Assert.Equal((9, 2), GetTickets());

        (int, int) GetTickets() => game.OnServer(account => (account.Get<PveEnergy>().amount, account.Get<ExtraHitsBooster>().count));
    }

    [Fact]
    public void WhoGoesOnAtOnceSeesNoGemFlyOverTheNextLevel()
    {
        var game = Open(1);
        game.EnterLevel();
        game.WinLevel();
        game.Until(() => game.Find<TargetParticlesFlyingWidget>() != null);

        game.Click<EpisodeMatchPlayButtonWidget>(button => button.playClickRegistrator);
        game.Await<PveEpisodeMatchLobbyMenu>();
        Assert.Null(game.Find<TargetParticlesFlyingWidget>());
    }

    [Fact]
    public void ABallThatWasNotClaimedIsThereAfterTheRestart()
    {
        var game = Open(1, account => WinOnServer(account, 14));
        game.EnterLevel();
        game.WinLevel();
        game.Await<PveEpisodeFinishMenu>();
        game.CutLine();
        game.Kill();
        game.MendLine();

        game.Start().AwaitLogin();
        game.OpenEpisodes();
        game.AwaitText("Level 16");
        game.Click("Collections");
        game.AwaitText("1 of 6 complete");
    }

    [Theory]
    [InlineData(30, "Take the prize", 500, "Open club 2")]
    [InlineData(60, "Pass", 0, "Open club 4")]
    public void TheBonusLevelComesOnceAndSurvivesAFailedWrite(int afterLevel, string choice, int prize, string nextEpisode)
    {
        var game = Open(afterLevel, account => WinOnServer(account, 1));
        var chips = game.player.softCurrencyModel.amount;
        game.Wait(1);
        game.Picture("bonus home");
        game.Click<HomeSectionWidget>(home => home.bonusLevelPlayClickRegistrator);
        game.Await<PveBonusLevelMatchLobbyMenu>();
        game.Picture("bonus lobby");
        game.Click<PveBonusLevelMatchLobbyMenu>(menu => menu.playClickRegistrator);
        game.Await<PveBonusLevelMatchCoreDummyMenu>();
        game.Picture("bonus");
        RefuseNext("WriteMatchResult", new Common.GameplayProtocols.Player.Pve.BonusLevelMatchLobby.LevelNotOfferedException());
        game.Click(choice);
        game.Wait(1);
        game.Click(choice);
        game.AwaitGone<PveBonusLevelMatchCoreDummyMenu>();
        game.AwaitText(nextEpisode);
        game.Wait(1);
        game.Picture("locked episode");
        Assert.Equal((chips + prize, 10), (game.player.softCurrencyModel.amount, game.player.pveEnergyTicketsModel.amount));
    }

    [Fact]
    public void TheBoxForPottedBallsShowsItsProgressAndOpensWhenFull()
    {
        var game = Play(account => account.Get<PottedBalls>().Add(9));
        ClickBox();
        Assert.Contains(game.Read(game.Await<PottedBallsRewardInfoMenu>()), text => text.Replace(" ", "") == "9/25");
        game.Picture("potted balls");
        game.OnServer(account => account.Get<PottedBalls>().Add(16));
        game.AwaitGone<PottedBallsRewardInfoMenu>();

        var chips = game.player.softCurrencyModel.amount;
        ClickBox();
        game.PassReveal();
        Assert.True(game.player.softCurrencyModel.amount > chips);
        ClickBox();
        game.AwaitText("The next box comes in");

        void ClickBox() => game.Click<Lobby>(menu => menu.pottedBallsRewardLobbyWidget.clickRegistrator);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheRandomPlayerSurvives(int seed)
    {
        var game = Open(1, account =>
        {
            WinOnServer(account, 15);
            account.Get<LikesEvent>().AddPoints(300);
            account.Get<PveEnergy>().Set(1);
        });
        new RandomPlayer(game, seed).Play(150);
    }
}
