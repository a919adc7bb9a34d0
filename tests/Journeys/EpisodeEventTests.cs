using Client.Ui.Pve;
using Client.Ui.Pve.Events;
using Client.Ui.Pve.LikesEvent;
using Client.Ui.Pve.Pitfall;
using Client.Ui.Pve.Treasure;
using Likes = Common.GameplayProtocols.Player.Pve.Events.LikesEvent;
using Pitfall = Common.GameplayProtocols.Player.Pve.Events.PitfallEvent;

namespace Journeys;

public class EpisodeEventTests : EpisodeJourney
{
    [Fact]
    public void AWinSailsTheBoatToAChestAndFillsTheLikesAndBothPay()
    {
        var game = Open(6, account =>
        {
            account.Get<TreasureEvent>().AddPoints(3);
            account.Get<LikesEvent>().AddPoints(19);
        });
        game.EnterLevel();
        game.WinLevel();
        game.AwaitEpisodesHome();
        var likes = game.OnServer(account => account.Get<LikesEvent>().state.points);
        game.Until(() => (likes, 4) == (
            game.player.pveLikesEventModel.runningState!.progress.lastWatchedTokensPreview, game.player.pveTreasureEventModel.runningState!.progress.lastWatchedTokensPreview));
        game.Picture("home");

        var chips = game.player.softCurrencyModel.amount;
        game.Click<HomeSectionWidget>(home => home.treasurePreview.eventPreviewWidget);
        game.Await<PveEventInfoMenu>();
        game.Wait(3);
        game.Picture("treasure rules");
        game.Click("Got it");
        game.Wait(1.5);
        game.Picture("boat sails");
        game.Click<TreasureIslandEventWidget>(island => island.rewardWidgets[0].rewardInfoClickRegistrator);
        game.PassReveal();
        Assert.Equal(chips + 500, game.player.softCurrencyModel.amount);
        game.Await<PveTreasureEventMenu>();
        game.Wait(1);
        game.Picture("chest open");
        game.Click<TreasureIslandEventWidget>(island => island.rewardWidgets[0].rewardInfoClickRegistrator);
        game.AwaitText("Pay for matches and upgrade your cues with them.");
        Assert.DoesNotContain("Win levels to sail to it.", game.texts);
        game.Click<EventHeaderWidget>(header => header.closeClickRegistrator);

        var tickets = game.OnServer(account => account.Get<DragCueBallTickets>().count);
        OpenLikes(game);
        var road = game.Await<EventWidget>(line => line.road.shownPoints > 0).road;
        game.PressBack();
        game.AwaitEpisodesHome();
        Assert.Equal(likes, road.shownPoints);
        OpenLikes(game);
        game.Until(() => game.player.pveLikesEventModel.runningState!.progress.lastWatchedTokensProgress == likes);
        game.Wait(2);
        game.Picture("likes");
        game.Click<EventWidget>(line => line.slotWidgetProxies[0].widget);
        game.PassReveal();
        Assert.Equal(tickets + 1, game.OnServer(account => account.Get<DragCueBallTickets>().count));
    }

    [Fact]
    public void AfterTheWeekTheLikesPayTheRestAndANewEventFollows()
    {
        var game = Open(5, account => account.Get<LikesEvent>().AddPoints(60));
        game.Quit();
        Jump(server.Transact(() => game.account.Get<LikesEvent>().state.endUtc) - clock.GetUtcNow().UtcDateTime + TimeSpan.FromHours(1));
        game.Start().AwaitLogin();
        game.OpenEpisodes();
        game.AwaitText("Last chance");
        game.Picture("last chance");
        var (drags, hits) = GetTickets();
        OpenLikes(game);
        game.PassReveal();
        game.AwaitEpisodesHome();
        Assert.Equal((drags + 1, hits + 1), GetTickets());

        game.Click("All episodes");
        game.Click("Next level");
        game.Until(() => game.player.pveLikesEventModel.runningState is Likes.ServerContext.ProgressState { progress.points: 0 });
        game.Until(() => game.Find<LikesPreviewWidget>() is { shownPoints: 0 });

        (int, int) GetTickets() => game.OnServer(account => (account.Get<DragCueBallTickets>().count, account.Get<ExtraHitsBooster>().count));
    }

    [Fact]
    public void SevenWinsPayTheShareAndInTheNextRaceALossIsAFall()
    {
        var game = Open(16);
        game.Click<HomeSectionWidget>(home => home.pitfallPreview.clickRegistrator);
        game.Await<PvePitfallReadyToStartMenu>();
        game.Picture("invitation");
        game.Click<PvePitfallReadyToStartMenu>(menu => menu.startClickRegistrator);
        game.Click("Got it");
        game.Await<PvePitfallMenu>();
        game.Wait(1);
        game.Picture("bank");
        LeaveRace(game);

        game.OnServer(account => WinOnServer(account, 5));
        game.EnterLevel();
        game.WinLevel();
        game.AwaitText("One stone closer");
        game.Wait(4);
        game.Picture("sixth stone");
        LeaveRace(game);

        game.EnterLevel();
        game.ClearTable();
        game.AwaitText("Continue");
        var (gems, winners) = game.OnServer(account => (account.Get<Gems>().amount, account.Get<PitfallEvent>().state.race!.crowds[^1] + 1));
        game.WinLevel();
        game.Await<PvePitfallWinMenu>();
        game.Wait(4);
        game.Picture("share");
        game.Click<PvePitfallWinMenu>(menu => menu.claimClickRegistrator);
        game.PassReveal();
        game.AwaitEpisodesHome();
        Assert.Equal(gems + 60 / winners, game.player.hardCurrencyModel.amount);

        game.Quit();
        Jump(TimeSpan.FromHours(6));
        game.Start().AwaitLogin();
        game.OpenEpisodes();
        game.EnterLevel(() =>
        {
            game.Picture("banner");
            game.Click("Join the race");
            game.Click<PvePitfallMenu>(menu => menu.continueClickRegistrator);
        });
        game.GiveUpLevel();
        game.AwaitText("This race is over for you");
        game.Wait(1.2);
        game.Picture("fall");
        game.Wait(3);
        LeaveRace(game);
        Assert.IsType<Pitfall.ServerContext.FinishedState>(game.player.pvePitfallEventModel.state);
        game.EnterLevel();
        game.GiveUpLevel();
        game.AwaitEpisodesHome();
    }

    [Fact]
    public void PosterAndCountersReturnWithTheNextRaceWhoseShareOutlastsARefusal()
    {
        var game = Open(16, StartRace);
        game.OnServer(account => account.Get<Episodes>().End(new(won: false, likes: 0)));
        ClickPoster();
        game.AwaitText("This race is over for you");
        Assert.DoesNotContain("0/7", game.texts);
        LeaveRace(game);
        game.Click("All episodes");
        game.Click("Next level");
        game.AwaitGone<PitfallPreviewWidget>();

        game.Click("All episodes");
        Jump(TimeSpan.FromHours(6));
        game.Click("Next level");
        ClickPoster();
        game.Click<PvePitfallReadyToStartMenu>(menu => menu.startClickRegistrator);
        Assert.Contains("100/100", game.Read(game.Await<PvePitfallMenu>()));
        LeaveRace(game);

        game.OnServer(account => WinOnServer(account, 7));
        RefuseNext("CollectRewardsAndFinish");
        ClickPoster();
        game.Wait(4);
        Assert.Null(game.Find<PvePitfallWinMenu>());
        ClickPoster();
        game.Await<PvePitfallWinMenu>();

        void ClickPoster() => game.Click<PitfallPreviewWidget>(poster => poster.clickRegistrator);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARaceThatRunsOutOfTimeBringsNoFallAndIsClosedAtTheNextVisit(bool isLevelWonBefore)
    {
        var game = Open(16, StartRace);
        game.EnterLevel();
        if (isLevelWonBefore)
        {
            game.ClearTable();
            game.AwaitText("Continue");
        }
        Jump(TimeSpan.FromHours(6));
        game.WinLevel();
        game.AwaitEpisodesHome();
        Assert.IsType<Pitfall.ServerContext.FinishedState>(game.player.pvePitfallEventModel.state);
        game.Click<PitfallPreviewWidget>(poster => poster.clickRegistrator);
        game.Await<PvePitfallMenu>();
        game.Wait(1);
        game.Picture("time is up");
        LeaveRace(game);
        game.EnterLevel();
        game.GiveUpLevel();
        game.AwaitEpisodesHome();
        game.Click("All episodes");
        game.Click("Next level");
        game.Until(() => game.player.pvePitfallEventModel.readyToStart);
    }

    [Fact]
    public void TheWayBackCountsWhileTheBoatSails()
    {
        var game = Open(6, account =>
        {
            account.Get<TreasureEvent>().AddPoints(12);
            account.Get<TreasureEvent>().MarkInfoAsWatched();
        });
        game.Click<HomeSectionWidget>(home => home.treasurePreview.eventPreviewWidget);
        game.Await<PveTreasureEventMenu>();
        game.Wait(1);
        game.PressBack();
        game.AwaitGone<PveTreasureEventMenu>(seconds: 1);
    }

    [Fact]
    public void ARefusedStartOfTheRaceLeavesThePlayerInTheLevelsLobby()
    {
        var game = Open(16);
        OpenLevelLobby(game);
        RefuseNext("Start", new Pitfall.ProgressStoppedSoftProtocolExecption());
        game.Click("Join the race");
        game.Wait(2);
        Assert.Null(game.Find<PvePitfallMenu>());
        game.Click("Join the race");
        game.Await<PveEventInfoMenu>();
    }

    [Fact]
    public void ARefusedCollectShowsNothingAndCanBeRepeated()
    {
        var game = Open(5, account => account.Get<LikesEvent>().AddPoints(20));
        OpenLikes(game);
        game.Wait(5);
        CollectAtTheSecondTry(game, () => game.Click<EventWidget>(line => line.slotWidgetProxies[0].widget), refusal: new Likes.ProgressStoppedSoftProtocolExecption());
    }

    private static void OpenLikes(Game game)
    {
        game.Click<HomeSectionWidget>(home => home.likesPreview.eventPreviewWidget);
        game.Await<PveLikesEventMenu>();
    }

    private static void StartRace(Account account)
    {
        var race = account.Get<PitfallEvent>();
        race.CatchUp();
        race.Start();
        race.MarkInfoAsWatched();
    }

    private static void LeaveRace(Game game)
    {
        game.Click<PvePitfallMenu>(menu => menu.continueClickRegistrator);
        game.AwaitGone<PvePitfallMenu>();
        game.AwaitEpisodesHome();
    }
}
