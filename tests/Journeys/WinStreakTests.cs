using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.Roads;
using Client.Ui.Seasons;
using Client.Ui.WinStreak;
using Orvex;
using static Common.GameplayProtocols.Player.WinStreakCore.ServerContext;
using Refusal = Common.GameplayProtocols.Player.WinStreakCore.EventIsNotActiveSoftProtocolException;
using Table = Common.Core.Pool8.UI.MainMenu;

namespace Journeys;

public class WinStreakTests : MatchEventJourney
{
    private static readonly TimeSpan _untilTheLastMinutes = TimeSpan.FromHours(25) - TimeSpan.FromMinutes(4);

    [Fact]
    public void ANewRunIsAnnouncedAndAWinOverTheHouseBotUnlocksAReward()
    {
        var game = Play(OpenEvents);
        game.Await<WinStreakStartMenu>();
        Picture(game, "start");
        game.Click("Play");
        game.Click("Next");
        game.AwaitText("7 wins bring the grand prize");
        Picture(game, "rules");
        game.Click("Next");
        game.Click("Read again");
        game.AwaitText("Play live matches");
        game.PressBack();

        game.Click<WinStreakMenu>(menu => menu.rewardWidgets[6].widget?.card);
        game.AwaitText("Gold box");
        Picture(game, "grand prize");
        game.Click(new System.Numerics.Vector2(20, 20));
        game.Click("Play");
        game.Await<EventMatchEntryMenu>();
        Picture(game, "entry");
        game.Click<EventMatchEntryWidget>(entry => entry.startMatchClickRegistrator);
        game.Await<WinStreakSearchOpponentMenu>();
        game.Wait(4);
        game.Picture("search");
        game.Await<Table>();
        Picture(game, "table");
        game.AwaitLiveTurn();
        game.ShootWell();
        // the bot can be better
        FinishMatch(game, isWon: true);
        game.AwaitText("Continue");
        Picture(game, "result");
        PassResult(game);

        game.Until(() => game.Find<WinStreakMenu>()?.rewardWidgets[0].look == RewardLook.ReadyToCollect);
        Picture(game, "unlocked");
        var firstCard = game.Find<WinStreakMenu>()!.rewardWidgets[0].widget!.rect.worldRect;
        Assert.Equal(firstCard.center.X, game.Find<RoadBar>()!.rect.worldRect.min.X, 1f);
        var chips = game.player.softCurrencyModel.amount;
        game.Click<WinStreakMenu>(menu => menu.rewardWidgets[0].widget?.card);
        game.PassReveal();
        Assert.Equal((chips + 200, 90, 3), (game.player.softCurrencyModel.amount, game.player.accountProgressModel.experience, GetRun(game).currentLives));
        game.Until(() => game.Find<WinStreakMenu>()!.rewardWidgets[0].look == RewardLook.Collected);

        game.Kill().Start().AwaitLogin();
        OpenEvent(game, "Win streak");
        game.Click<WinStreakMenu>(menu => menu.rewardWidgets[1].widget?.card);
        game.AwaitText("Keep winning to unlock it");
        // Escape closes it alone
        game.PressBack();
        game.Until(() => !game.texts.Contains("Keep winning to unlock it"));
        game.Wait(.5);
        var height = GetHeightOfGrandPrize();

        // now on the card of another stage
        game.PressBack();
        game.AwaitGone<WinStreakMenu>();
        game.Click("Win streak");
        Assert.Equal(height, GetHeightOfGrandPrize(), 1f);

        float GetHeightOfGrandPrize() =>
            game.Await<WinStreakMenu>().GetComponentsInChildren<Text>().First(text => text.text == "Grand prize").rect.worldRect.center.Y;
    }

    [Fact]
    public void AfterThreeLossesGemsBuyALife()
    {
        var game = Play(KnowEvents);
        OpenEvent(game, "Win streak");
        for (var loss = 0; loss < 3; loss++)
        {
            StartSearch(game);
            game.Await<Table>();
            GiveUp(game);
            PassResult(game);
        }

        Picture(game, "no lives");
        var gems = game.player.hardCurrencyModel.amount;
        StartSearch(game);
        game.AwaitText("No lives left");
        Picture(game, "a life for gems");
        game.Click("Play on");
        game.Await<Table>();
        Assert.Equal((gems - 10, 1, 15), (game.player.hardCurrencyModel.amount, GetRun(game).currentLives, GetRun(game).attemptHardPrice.amount));
    }

    [Fact]
    public void AMatchThatOutlastsTheRunIsRejoinedAndItsRewardComesByMail()
    {
        Jump(_untilTheLastMinutes);
        var game = Play(KnowEvents);
        OpenEvent(game, "Win streak");
        StartSearch(game);
        game.Await<Table>();
        game.Kill();
        Jump(TimeSpan.FromMinutes(10));

        FinishMatch(game.Start(), isWon: true);
        PassResult(game);
        game.Await<MainMenu>();
        Assert.IsType<UpcomingState>(game.player.winStreakCoreModel.currentState);
        var chips = game.player.softCurrencyModel.amount;
        game.Click<MailSlotWidget>(slot => slot.clickRegistrator);
        game.Click("Your streak rewards");
        game.AwaitText("6d 23h");
        Picture(game, "letter");
        game.Click("Claim");
        game.PassReveal();
        Assert.Equal(chips + 200, game.player.softCurrencyModel.amount);
    }

    [Fact]
    public void TheScreenClosesWhenTheRunEndsDuringTheProgress()
    {
        Jump(_untilTheLastMinutes);
        var game = Play(KnowEvents);
        OpenEvent(game, "Win streak");
        StartSearch(game);
        FinishMatch(game, isWon: true);
        PassResult(game);

        Jump(TimeSpan.FromMinutes(10));
        game.AwaitGone<WinStreakMenu>();
        game.AwaitText("Starts in");
        Picture(game, "events");
        game.Resize(1024, 768);
        Picture(game, "events in a narrow window");
    }

    [Fact]
    public void TwoWindowsMeet()
    {
        Game[] both = [Play(KnowEvents), Play(KnowEvents)];
        Array.ForEach(both, game => OpenEvent(game, "Win streak"));
        Array.ForEach(both, StartSearch);
        both[0].Await<Table>();
        FinishMatch(both[1], isWon: true);
        both[0].AwaitText("Continue");
        Picture(both[0], "lost");
        Array.ForEach(both, PassResult);

        Assert.Equal([(0, 2), (1, 3)], both.Select(game => (GetRun(game).streakCount, GetRun(game).currentLives)));
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 3)]
    public void ClosingTheWindowCostsALifeThoughTheServerGoesTooUnlessThePlayerWasBack(bool isBack, int lives)
    {
        var game = Play(KnowEvents);
        OpenEvent(game, "Win streak");
        StartSearch(game);
        game.Await<Table>();
        game.Close();
        game.AwaitText("Give up the match?");
        game.Close();
        Wait(1);
        if (isBack)
            game.Start().Await<Table>();
        KillServer();
        game.Kill();
        StartServer();

        game.Start().Await<MainMenu>();
        Assert.Equal(lives, GetRun(game).currentLives);
        Assert.Equal([isBack ? "MatchCalledOffMessage" : "MatchLostMessage"], game.matchLetters);
    }

    [Fact]
    public void AnOpponentWhoNeverComesCostsNoLife()
    {
        var (game, other) = (Play(KnowEvents), Play(KnowEvents));
        Array.ForEach([game, other], player => OpenEvent(player, "Win streak"));
        Array.ForEach([game, other], StartSearch);
        other.AwaitText(game.player.nicknameModel.nickname);
        other.Kill();

        game.AwaitGone<WinStreakSearchOpponentMenu>();
        other.Start().AwaitLogin();
        foreach (var player in (Game[])[game, other])
        {
            Assert.Equal((0, 3), (GetRun(player).streakCount, GetRun(player).currentLives));
            Assert.Equal(["MatchCalledOffMessage"], player.matchLetters);
        }
    }

    [Fact]
    public void LeavingTheSearchOrARefusedStartCostsNothing()
    {
        var game = Play(KnowEvents);
        OpenEvent(game, "Win streak");
        StartSearch(game);
        game.Click("Leave the search");
        game.AwaitGone<WinStreakSearchOpponentMenu>();

        RefuseNext("StartPvpMatch", new Refusal());
        StartSearch(game);
        game.Await<WinStreakSearchOpponentMenu>();
        game.AwaitGone<WinStreakSearchOpponentMenu>();
        Assert.Equal((3, false), (GetRun(game).currentLives, game.player.winStreakCoreModel.hasMath));

        StartSearch(game);
        game.Await<Table>();
    }

    [Fact]
    public void TheRandomPlayerSurvives()
    {
        var game = Play(account =>
        {
            KnowEvents(account);
            account.Get<WinStreak>().state.run!.wins = 3;
        });
        OpenEvent(game, "Win streak");
        new RandomPlayer(game, seed: 1).Roam(moves: 120);
    }

    private static ActiveState GetRun(Game game) => game.player.winStreakCoreModel.GetTypedState<ActiveState>();
}

public class WinStreakSeasonTests : MatchEventJourney
{
    protected override bool hasSeasons => true;

    [Fact]
    public void AWinBringsSeasonTokensAndCountsForMissions()
    {
        var game = Play(KnowEvents);
        game.Until(() =>
        {
            game.Wait(1);
            if (game.Find<MainMenu>() == null)
                game.PressBack();
            return game.Find<MainMenu>() != null;
        });
        OpenEvent(game, "Win streak");
        StartSearch(game);
        FinishMatch(game, isWon: true);
        game.AwaitText("Continue");
        Picture(game, "missions");

        Assert.Contains("Season tokens", game.texts);
        Assert.NotNull(game.Find<MissionNotificationCardWidget>());
    }
}
