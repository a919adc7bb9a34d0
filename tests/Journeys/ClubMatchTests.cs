using System.Numerics;
using Client.Core;
using Client.Ui.Clubs;
using Client.Ui.Error;
using Client.Ui.Exchange;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.MatchResult;
using Client.Ui.SearchOpponent;
using Common.Core.Common.Ui.Utilities;
using Common.Scenarios.Result;
using Common.Ui.Graphics.FlyingParticles;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using BotRoad = Client.Scenarios.ClubMatch.ClubMatchScenario;
using ControlState = Common.Core.Components.ControlState.State;
using Table = Client.Core.Billiard;

namespace Journeys;

public class ClubMatchTests : Journey
{
    [Fact]
    public void AWinIsCountedUpAndFliesToThePanel()
    {
        var game = Play();
        var requests = NoteRequests();
        var entry = game.OpenEntry();
        game.Click(entry.emptyBoosterSlotClickRegistrator);
        game.AwaitText("A booster improves your cue");
        game.Wait(.5);
        game.Picture("entry");
        game.Click(entry.startMatchClickRegistrator);
        game.Await<SearchOpponentMenu>();
        game.Wait(1.2);
        game.Picture("search");
        game.AwaitGone<PassingFacesWidget>();
        game.Wait(1.2);
        game.Picture("found");
        game.Shoot();
        game.Picture("table");

        game.FinishMatch(isWon: true);
        game.Await<MatchResultMenu>();
        game.Wait(2.6);
        game.Picture("counting");
        AwaitContinue(game);
        game.Picture("won");
        Assert.Equal(["5", "+5", "+200", "+50"], GetNumbers<PlayerCardWidget>(game));
        game.PassResult();

        game.Await<TargetParticlesFlyingWidget>();
        game.Wait(.5);
        game.Picture("flying");
        game.AwaitText("2 100");
        Assert.Equal(requests.IndexOf("FinishMatch") - 1, requests.LastIndexOf("AddBinaryReplayHistoryItems"));
        Assert.Equal("club_match", (string?)Assert.Single(server.Get<Analytics>().Find("pvp_window_search"))["mode_tag"]);
        game.Quit().Start().AwaitLogin();
        AssertStanding(game, chips: 2100, points: 5);
        game.AwaitText("2 100");
        Assert.Contains(game.Find<LobbyTopMenu>()!.clubsPointsSlotWidget.GetComponentsInChildren<Text>(), text => text.text.Split('/')[0].Trim() == "5");
    }

    [Fact]
    public void TheLastClubExplainsThatPocketsAreCalledAndTheCallCounts()
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(5);
            account.Get<Chips>().Set(100_000);
        });
        new Newcomer(game) { clubIndex = 5 }.PlayUntil<SearchOpponentMenu>();
        while (!game.Do(() => Table.instance?.controlStateModel.state == ControlState.CallingPocket && Billiard8Pool.instance.isLocalPlayerTurn))
        {
            game.Wait(1);
            if (game.Do(() => Billiard8Pool.instance is { isLocalPlayerTurn: true } && Table.instance.controlStateModel.state == ControlState.Controlling))
                game.PullSlider();
        }
        game.Wait(1);
        game.Picture("calling explained");
        game.Until(() => game.OnServer(account => account.Get<ClubMatchCallingPocketTutorials>().state.allBalls) == 1);
        game.Wait(6);
        game.Picture("calling");

        var place = game.Do(() =>
        {
            var pocket = (Vector2)Table.instance.simulator.activeTableConfig.pockets[1].position * .97f;
            return Table.instance.billiardCamera.GetScreenPosition(new Vector3(pocket.X, 0, pocket.Y));
        });
        Assert.True(game.IsGrip(place));
        game.Click(place);
        game.AwaitTurn();
        Assert.False(game.IsGrip(place));
        game.Wait(1);
        game.Picture("called");
        game.Shoot();
    }

    [Fact]
    public void LeavingASearchIsFreeAndGivingUpIsNot()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 10));
        game.EnterMatch();
        game.Click("Leave the search");
        game.Await<ClubSelectionMatchMenu>();
        game.AwaitGone<SearchOpponentMenu>();
        AssertStanding(game, chips: 2000, points: 10);
        AssertNothingLoops(game);

        game.PressBack();
        game.EnterMatch();
        game.AwaitTurn();
        game.PressBack();
        game.Click("Leave the table");
        game.Wait(.5);
        game.Picture("giving up");
        game.Click("Give up");
        AwaitContinue(game);
        game.Picture("lost");
        Assert.Equal(["9", "−1", "0", "+25"], GetNumbers<PlayerCardWidget>(game));
        game.PassResult();

        game.Await<MainMenu>();
        AssertStanding(game, chips: 1900, points: 9);
    }

    [Fact]
    public void MissingChipsAreBoughtWithGemsIfThePlayerAgrees()
    {
        var game = Play(account => account.Get<Chips>().Set(50));
        var gems = game.player.hardCurrencyModel.amount;
        game.EnterMatch();
        game.Click<SoftExchangeMenu>(menu => menu.closeClickRegistrator);
        game.AwaitGone<SoftExchangeMenu>();
        Assert.Null(game.Find<SearchOpponentMenu>());

        game.Click<ClubMatchEntryWidget>(entry => entry.startMatchClickRegistrator);
        game.Await<SoftExchangeMenu>();
        game.Picture("exchange");
        game.Click<SoftExchangeMenu>(menu => menu.purchaseClickRegistrator);
        game.AwaitTurn();

        Assert.Equal(0, game.player.softCurrencyModel.amount);
        Assert.Equal(gems - game.context.currencyDataModel.CalculateExchangePrice(50), game.player.hardCurrencyModel.amount);
    }

    [Fact]
    public void AMatchThatLostItsLineIsLostOnce()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 10));
        game.EnterMatch();
        game.Shoot();
        game.CutLine();
        game.Await<ConnectionLostMenu>();
        game.MendLine();
        game.Click("Reconnect");
        game.AwaitLogin().Kill().Start().AwaitLogin();
        AssertStanding(game, chips: 1900, points: 9);

        game.PlayMatch(isWon: true);
        AssertStanding(game, chips: 2000, points: 14);
    }

    [Fact]
    public void ASkippedResultEndsWithTheSameNumbersAndNothingOfTheLastMatch()
    {
        var game = Play();
        game.PlayMatch(isWon: true);
        game.EnterMatch();
        game.Await<SearchOpponentMenu>();
        Assert.True(game.FindAll<ParticipantCardWidget>().Count <= 1);
        game.FinishMatch(isWon: false);
        game.Await<MatchResultMenu>();
        Assert.DoesNotContain("Winner", game.texts);

        game.Until(() => game.sounds.Contains(game.context.coreConfiguration.soundsConfig.softCurrencyCounterChangeSoundName));
        game.Click<MatchResultMenu>(menu => menu.skipClickRegistrator);
        game.Wait(.3);

        Assert.Contains("Continue", game.texts);
        Assert.Single(game.texts, "Winner");
        Assert.Equal(["4", "−1", "0", "+25"], GetNumbers<PlayerCardWidget>(game));
        Assert.Equal(["+5", "+200"], GetNumbers<OpponentCardWidget>(game)[1..]);
        AssertNothingLoops(game);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheWinnersBonusIsPaidOnceEvenIfTheFirstTryIsRefused(bool isRefused)
    {
        var game = Play();
        game.EnterMatch();
        game.FinishMatch(isWon: true);
        if (isRefused)
            RefuseNext("Apply");
        game.Click<AdsWinnerBonusWidget>(bonus => bonus.clickRegistrator);
        game.Wait(14);
        game.PressBack();
        game.Await<MatchResultMenu>();
        game.AwaitGone<AdsWinnerBonusWidget>();
        game.Wait(2);
        game.Picture("bonus");
        Assert.Contains(isRefused ? "+200" : "+250", game.texts);

        game.PassResult();
        game.Await<MainMenu>();
        game.Wait(2);
        AssertStanding(game, chips: 2150, points: 5);
        Assert.False(game.player.adsWinnerSoftBonusModel.isActive);
    }

    [Theory]
    [InlineData("StartMatch", 2000)]
    [InlineData("FinishMatch", 1900)]
    public void ARefusedRequestIsAnErrorAndNoResult(string request, long chips)
    {
        var game = Play();
        game.expectsCrash = true;
        RefuseNext(request);
        game.EnterMatch();
        if (request == "FinishMatch")
            game.FinishMatch(isWon: true);
        game.Click<CrashMenu>(menu => menu.continueClickRegistrator);
        game.AwaitLogin();

        AssertStanding(game, chips, points: 0);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFirstMatchOnTheRoadWithoutMatchmakingIsPaidWhateverHappens(bool isWon)
    {
        var game = Play();
        var requests = NoteRequests();
        var result = new ScenarioResult<BotRoad.BaseResult>();
        game.Await<MainMenu>();
        game.Run(lobby => new BotRoad(lobby).Process(result, 0, searchCancellationEnabled: false, rootMenuStash: null, firstMatch: true));
        game.Await<SearchOpponentMenu>();
        Assert.DoesNotContain("Leave the search", game.texts);
        game.FinishMatch(isWon);
        AwaitContinue(game);
        game.Picture(isWon ? "first won" : "first lost");
        Assert.Equal(["+200"], GetNumbers<PlayerCardWidget>(game));
        game.PassResult();

        Assert.Equal(isWon, Assert.IsType<BotRoad.MatchPlayedResult>(result.GetValue()).flyingEffectsToShow.Count > 0);
        Assert.DoesNotContain("FindMatch", requests);
        AssertStanding(game, chips: 2100, points: 5);
    }

    [Fact]
    public void TheRoadWithoutMatchmakingIsLeftAtOnce()
    {
        var game = Play();
        var result = new ScenarioResult<BotRoad.BaseResult>();
        game.Await<MainMenu>();
        game.Run(lobby => new BotRoad(lobby).Process(result, 0, searchCancellationEnabled: true, rootMenuStash: null, firstMatch: false));
        game.Click<ClubMatchEntryWidget>(entry => entry.startMatchClickRegistrator);
        game.Click("Leave the search");
        game.AwaitGone<SearchOpponentMenu>(seconds: 1);

        Assert.IsType<BotRoad.CancelResult>(result.GetValue());
        AssertStanding(game, chips: 2000, points: 0);
    }

    [Theory]
    [InlineData(11)]
    [InlineData(12)]
    public void TheRandomPlayerSurvives(int seed)
    {
        var game = Play(account => account.Get<Chips>().Set(250));
        var requests = NoteRequests();
        var player = new RandomPlayer(game, seed) { avoids = LeadsAway };
        // a match can outlast the moves
        for (var rounds = 0; rounds < 4 && !requests.Contains("FinishMatch"); rounds++)
            player.Play(moves: 150);
        Assert.Contains("FinishMatch", requests);

        // Escape still leaves a search now and then
        static bool LeadsAway(SceneObject button) => button.GetComponentInParent<BaseMenu>() switch
        {
            MainMenu lobby => button != ((Component)lobby.playClickRegistrator).sceneObject,
            ClubSelectionMatchMenu => button.name != "ClubPlay",
            SearchOpponentMenu or LobbyTopMenu => true,
            _ => false,
        };
    }

    private static void AwaitContinue(Game game)
    {
        game.Await<MatchResultMenu>(_ => game.texts.Contains("Continue"));
        game.Wait(.5);
    }

    /// <summary>The rating, then the changes.</summary>
    private static string[] GetNumbers<TCard>(Game game) where TCard : BaseCard => [.. game.FindAll<SimpleCounterAnimationWidget>()
        .Where(counter => counter.GetComponentInParent<TCard>() != null).Select(counter => counter.GetComponent<Text>()!.text)];

    private static void AssertStanding(Game game, long chips, int points)
        => Assert.Equal((chips, points), (game.player.softCurrencyModel.amount, game.player.clubsModel.GetTotalPoints()));

    private static void AssertNothingLoops(Game game)
    {
        var sounds = game.context.coreConfiguration.soundsConfig;
        Assert.Empty(game.sounds.Intersect([sounds.searchOpponentSoundName, sounds.softCurrencyCounterChangeSoundName, sounds.clubsPointsChangeSoundName]));
    }

    private List<string> NoteRequests()
    {
        var requests = new List<string>();
        server.onRequest += (_, name) => requests.Add(name[(name.LastIndexOf('.') + 1)..]);
        return requests;
    }
}
