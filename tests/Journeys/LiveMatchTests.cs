/*
 * Runs pool matches between two game clients over a local server and checks what each player is
 * shown, from the search for an opponent to the payout. Tests get a shooter and a watcher from
 * Meet, or from Search followed by AwaitBreak, then act through one game and read the other. The
 * turn decides these roles, so an index into games does not tell who breaks. The watching side
 * lags behind the acting one, so time has to pass through Wait, Until or AwaitText before it is
 * read.
 */
using System.Numerics;
using Client.Ui.MatchResult;
using Client.Ui.SearchOpponent;
using Common.Core.Common.Ui;
using Common.Core.Common.Ui.Utilities;
using Common.Core.Pool8.UI;
using Common.Core.Pool8.Scenarios;
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using LocalServer.Matches;
using Orvex;
using Lobby = Client.Ui.MainMenu.MainMenu;

namespace Journeys;

public class LiveMatchTests : TwoPlayerJourney
{
    /// <summary>
    /// The same key gives the cue to an account and later looks up its charges, so both uses have
    /// to agree.
    /// </summary>
    private const string Harbour = "HarbourCue";

    [Fact]
    public void TwoPlayersWatchEachOtherAndPlayToTheEightBall()
    {
        Search();
        games[0].AwaitText(games[1].player.nicknameModel.nickname);
        games[1].AwaitText(games[0].player.nicknameModel.nickname);
        games[0].Wait(1);
        games[0].Picture("found");
        var (shooter, watcher) = AwaitBreak();
        var (own, watched) = (shooter.live!.components, watcher.live!.components);

        shooter.PlaceCueBall(new(-1, .37f));
        shooter.AimAlong(new(-1, 1));
        shooter.SetSpin(new(0, .6f));
        // The spin is set only on the shooter's side so far. The difference shows that the match
        // found below has travelled to the watcher and isn't state that both games share.
        Assert.NotEqual(own.spinPosition.spinPosition, watched.spinPosition.spinPosition);
        Wait(1.2);
        // Only the size of the vertical spin is compared, so .55 to .65 passes with either sign.
        // The ball position and the angle after it must be exactly equal.
        Assert.Equal(.6f, MathF.Abs((float)watched.spinPosition.spinPosition.y), .05f);
        Assert.Equal((shooter.cueBallPosition, own.cueAngle.angle), (watcher.cueBallPosition, watched.cueAngle.angle));
        shooter.Picture("aiming");
        watcher.Picture("watching");

        // The cue ball was placed and aimed so that this strike pots it. Another force or angle
        // could spoil the scratch that the next steps rely on.
        shooter.Strike(.4f);
        shooter.AwaitText("The cue ball was potted. Your opponent has ball in hand");
        watcher.AwaitText("The cue ball was potted. You have ball in hand");
        watcher.Wait(.5);
        watcher.Picture("scratch");
        // AwaitTurn gives the player on turn first, so the swapped pair proves that the turn has
        // passed.
        Assert.Equal((watcher, shooter), AwaitTurn());
        watcher.PlaceCueBall(new(-.8f, -.2f));
        Wait(1.2);
        Assert.True(Vector2.Distance(new(-.8f, -.2f), shooter.cueBallPosition) < .1f, $"The ball was seen at {shooter.cueBallPosition}");

        var (winner, loser) = PlayToTheEnd();
        winner.AwaitText("2 100");
        // The winner goes from 2000 chips to 2100 and the loser to 1900. The winner is restarted
        // first, so the standing is one that survives a new login, not what the old session
        // remembered.
        AssertStanding(winner.Quit().Start().AwaitLogin(), chips: 2100, points: 5, matches: 1);
        AssertStanding(loser, chips: 1900, points: 0, matches: 1);
        Assert.Equal(0, forcedLoads);
    }

    [Fact]
    public void WhoIsBeatenSeesTheEightBallDropBeforeTheTableGoes()
    {
        var game = Play();
        // Only one client takes part, with null in the second place, so the roles of shooter and
        // watcher don't apply here.
        StartMatch(plainRules, game, null);
        while (outcome == null)
        {
            // The check of the turn comes first, so AwaitLiveTurn isn't called while the opponent
            // plays. The weak strike just hands the turn on until outcome is set by the opponent's
            // win.
            if (game.isOnLiveTurn && game.AwaitLiveTurn())
                game.Strike(.05f);
            // Time moves on here. Without it the loop would spin through the opponent's turns and
            // no outcome would come.
            Wait(.1);
        }
        // the player is a second behind
        Assert.True(game.live!.simulator.isSimulating);
        // The outcome is known before the last shot has been played out on this screen, so the
        // simulation has to end before the ball can be checked.
        game.Until(() => !game.live.simulator.isSimulating);
        Wait(1);
        game.Picture("beaten");
        // If the table were gone, live would be null and so would the whole expression, which
        // Assert.True rejects. One line thus checks that the table still stands and that the
        // 8-ball is down.
        Assert.True(game.live?.components.balls.balls[8].pocketed);
    }

    [Fact]
    public void TheClockRunsOutForAPlayerWhoCallsNoPocket()
    {
        // The club must be unlocked and the chips present before the search, so this is done while
        // the accounts are prepared.
        Meet(clubIndex: 5, prepare: account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(5);
            account.Get<Chips>().Set(5000);
        });
        var (shooter, watcher) = PlayUntilGroupsAreChosen();
        shooter.AwaitText("Click the pocket that you are going for");
        shooter.Click<MainMenu>(menu => menu.spinButtonHandler);
        Wait(22);
        shooter.Picture("calling");
        // The spin button was clicked while a pocket still had to be called, and that must not
        // leave a spin menu on the table.
        Assert.Null(shooter.Find<SpinMenu>());

        shooter.AwaitText("Time ran out. Your opponent has ball in hand");
        watcher.AwaitText("Time ran out. You have ball in hand");
        Assert.Equal((watcher, shooter), AwaitTurn());
        Assert.Equal(BallDrags.FullTable, watcher.live!.components.cueBall.ball!.drag);
        // whoever tries to aim first calls nothing with it
        var pocket = (Vector2)watcher.live.matchContext.tableConfig.physicsTableConfig.pockets[1].position * .97f;
        // The drag ends 3% short of pocket 1, close enough to be mistaken for a choice of that
        // pocket, yet it must count as aiming only.
        watcher.Drag(watcher.GetPlaceOnTable(Vector2.Zero), watcher.GetPlaceOnTable(pocket));
        Assert.Null(watcher.live.components.calledPocket.pocketId);
        // Pocket 2 is called, not the pocket 1 aimed at above, so the value that the shooter sees
        // can't stem from the drag.
        watcher.CallPocket(2);
        Wait(1.2);
        Assert.Equal(2, shooter.live!.components.calledPocket.pocketId);
        shooter.Picture("called");
    }

    [Fact]
    public void AReactionIsSeenByBothUntilItsSenderIsMuted()
    {
        var (shooter, watcher) = Meet();
        var phrase = watcher.live!.components.localPlayer.reactions.phraseContexts[0].phraseLocalized;
        Say(watcher);
        Assert.All(games, game => Assert.True(Says(game), "The phrase isn't shown"));
        shooter.Picture("reaction");
        // The first phrase has to vanish from both games, or the checks after muting would find it
        // and take it for the new one.
        shooter.Until(() => !games.Any(Says));

        shooter.Click<MainMenu>(menu => menu.opponentParticipantProfileRegistrator);
        shooter.Click("Mute opponent");
        shooter.AwaitText("Hear opponent again");
        shooter.Picture("opponent");
        shooter.PressBack();
        Say(watcher);
        // The sender still sees the phrase, and only the player who muted the sender misses it.
        Assert.Equal((true, false), (Says(watcher), Says(shooter)));

        // the watcher's clock is behind, which must only delay it
        Say(shooter);
        // Muting works one way, so the watcher still hears the shooter. The search is limited to
        // the opponent's widget because the watcher's own phrase, said just before, may still be
        // on screen and would satisfy Says.
        watcher.Until(() => watcher.Find<MainMenu>()!.opponentReactionShowerWidget.GetComponentsInChildren<Text>().Any(text => text.text == phrase), 2);

        // Opens the reactions, gives them time to appear and clicks the phrase. The last Wait
        // isn't called on the one game, as the phrase has to reach the other too.
        void Say(Game game)
        {
            game.Click<ReactionsDeckWidget>(deck => deck.reactionsClickRegistrator);
            game.Wait(.5);
            game.Picture("reactions");
            game.Click(phrase);
            Wait(.8);
        }

        // The phrase also stands on the button in the deck of reactions, so only a text inside a
        // ReactionShowerWidget counts as said.
        bool Says(Game game) => game.FindAll<Text>().Exists(text => text.text == phrase && text.GetComponentInParent<ReactionShowerWidget>() != null);
    }

    [Fact]
    public void AnEmptyCueIsRechargedWithGemsAndAimsFurther()
    {
        var (shooter, _) = Meet(TakeEmptyCue);
        var (table, gems) = (shooter.live!.components, shooter.player.hardCurrencyModel.amount);
        // Kept as a number now, because the same context is read again after the recharge to see
        // that the line has grown.
        var shortLine = table.predictCueContext.context.accuracyPredictLengthRange.max;
        shooter.Picture("empty cue");
        Assert.Equal(["!"], shooter.Read(shooter.Find<MainMenu>()!.openDeckWidget));
        shooter.Click<MainMenu>(menu => menu.openDeckWidget.clickRegistrator);
        shooter.Await<DeckMenu>();
        shooter.Picture("deck");
        shooter.Click<DeckMenu>(menu => menu.chargeUpClickRegistrator);
        // Closing the offer must buy nothing: the cue is still empty afterwards, and the second
        // click on the same button has to bring the offer back.
        shooter.Click<SoftExchangeMenu>(menu => menu.closeClickRegistrator);
        shooter.AwaitGone<SoftExchangeMenu>();
        Assert.False(table.cueCharge.hasCharge);

        shooter.Click<DeckMenu>(menu => menu.chargeUpClickRegistrator);
        shooter.Await<SoftExchangeMenu>();
        shooter.Picture("exchange");
        shooter.Click<SoftExchangeMenu>(menu => menu.purchaseClickRegistrator);
        shooter.AwaitText("Your cue has been charged");
        shooter.Click<DeckMenu>(menu => menu.closeClickRegistrator);
        shooter.Wait(.5);
        shooter.Picture("charged");
        Assert.Empty(shooter.Read(shooter.Find<MainMenu>()!.openDeckWidget));
        Assert.True(table.predictCueContext.context.accuracyPredictLengthRange.max > shortLine);
        var price = shooter.context.currencyDataModel.CalculateExchangePrice(table.cueCharge.softCurrencyPriceAmount);
        // With no chips left, the whole price is exchanged from gems. The chips bought are spent
        // on the charge at once, so their amount stays 0.
        Assert.Equal((0, gems - price), (table.softCurrency.amount, table.hardCurrency.amount));

        shooter.ShootWell();
        AwaitTurn();
        GiveUp(shooter);
        shooter.PassResult();
        shooter.Await<Lobby>();
        // The lobby reads the player's own models, not those of the table, so the purchase made
        // during the match must have reached them as well.
        Assert.Equal((0, gems - price), (shooter.player.softCurrencyModel.amount, shooter.player.hardCurrencyModel.amount));
        // A recharge fills the cue to its maximum and the one shot since then has used one charge.
        Assert.Equal(table.cueCharge.maxChargeValue - 1, shooter.player.cueChargesModel.GetChargeValue(Harbour));
        Assert.Equal(0, forcedLoads);
    }

    [Fact]
    public void ACueThatChargesItselfIsNeverCalledEmpty()
    {
        Search(account => account.TakeCue(Harbour, charges: 0, isAutoChargeUp: true));
        // The condition also asserts, so the warning fails the test at whichever check first sees
        // it, not just at the end.
        games[0].Until(() =>
        {
            Assert.All(games, game => Assert.DoesNotContain("This cue has no charges left", game.texts));
            return games.Any(game => game.texts.Contains("Your cue has been charged"));
        });
    }

    [Fact]
    public void ThatAShotTookTheLastChargeShowsAfterIt()
    {
        var (shooter, _) = Meet(account => account.TakeCue(Harbour, charges: 1));
        shooter.Strike(1);
        shooter.Until(() => !shooter.live!.components.cueCharge.hasCharge);
        // The charge is already gone but the mark must wait: it is missing while the shot is under
        // way and appears once the next turn has come.
        Assert.Empty(shooter.Read(shooter.Find<MainMenu>()!.openDeckWidget));
        AwaitTurn();
        Assert.Equal(["!"], shooter.Read(shooter.Find<MainMenu>()!.openDeckWidget));
    }

    [Fact]
    public void BothSeeEachOthersPictureAssistantAndBoosterAndTheBreakEndsItsForce()
    {
        // Accounts take their gear in the order in which they are prepared. The first pair goes to
        // games[0], which is why that game expects to meet Otto.
        var gear = new Queue<(string assistant, string booster)>([("vera", "champion"), ("otto", "leather")]);
        Search(account =>
        {
            var (assistant, booster) = gear.Dequeue();
            account.Get<Economy>().Grant(new AssistantGoodConfig(assistant));
            account.Get<Economy>().Grant(new CoreParametersBoosterGoodConfig(booster, 2));
            // The goods are granted first, since an account can only select what it owns.
            account.Get<Deck>().SelectAssistant(assistant);
            account.Get<Deck>().SelectCoreParametersBooster(booster);
            server.accounts.BindIdentity(account, Common.SignIn.SignInProvider.Facebook, assistant);
            account.Get<Avatar>().SetFacebook();
        });
        games[0].AwaitText("Otto");
        games[0].AwaitPortraits(games[0].Find<SearchOpponentMenu>()!, count: 2);
        Array.ForEach(games, game => game.Resize(1024, 768));
        var (shooter, watcher) = AwaitBreak();
        // The match starts in one window shape and goes on in a wider, lower one, so the checks
        // below see a layout that had to adapt while in use.
        Array.ForEach(games, game => game.Resize(1600, 720));
        Wait(1);
        Assert.True(shooter.Find<CoreParametersBuffImpactWidget>()!.rect.worldRect.min.Y >= 0);
        Array.ForEach(games, game => game.Picture($"boosted {Array.IndexOf(games, game)}"));
        Assert.DoesNotContain(shooter.FindAll<CoreParametersBuffImpactWidget>(), shooter.IsInReach);
        foreach (var (game, assistant, booster) in new[] { (games[0], "otto", "leather"), (games[1], "vera", "champion") })
        {
            game.Click<MainMenu>(menu => menu.opponentParticipantProfileRegistrator);
            game.AwaitPortraits(game.Await<PlayerInfoMenu>());
            game.Picture(assistant);
            Assert.Contains(game.context.assistantBaseViewModel.GetAssistantShortName(assistant), game.texts);
            Assert.Contains(game.context.coreParametersBoostersViewModel.GetBoosterName(booster), game.texts);
            game.PressBack();
            game.AwaitGone<PlayerInfoMenu>();
        }
        // Both values describe the player of games[0], once as seen by that player and once by the
        // opponent. After the break both must have turned false.
        Assert.Equal([true, true], [HasForce(games[0].live!.components.localPlayer), HasForce(games[1].live!.components.opponent)]);

        shooter.Strike(1);
        watcher.Until(() => watcher.live!.externalMatchStateModel.stateId == 2);
        Assert.Equal([false, false], [HasForce(games[0].live!.components.localPlayer), HasForce(games[1].live!.components.opponent)]);
        Wait(20);
        Assert.Equal(0, forcedLoads);

        GiveUp(games[1]);
        var result = games[0].Await<MatchResultMenu>(_ => games[0].texts.Contains("Continue"));
        games[0].AwaitPortraits(result, count: 2);
        // Assert.Subset takes the larger set first, so the menu may show more texts but must
        // contain these three.
        Assert.Subset(games[0].Read(result).ToHashSet(), new HashSet<string> { "Vera", "Otto", "+220" });

        // Single throws if the booster has no such effect or several, so a false result means that
        // the effect exists and is inactive.
        static bool HasForce(Participant participant) =>
            participant.booster.buffs.SelectMany(buff => buff.effects).Single(effect => effect.effectKey == "FirstStrikeForce").isActive;
    }

    [Fact]
    public void TwoQuickChangesOfTurnAreBothAnnounced()
    {
        var (first, second) = Meet();
        first.Strike(.1f);
        second.Until(() => second.isOnLiveTurn);
        first.Do(() => first.live!.components.streakToShow.Set(2)); // a message that they wait for
        second.Strike(.03f);
        first.Until(() => first.isOnLiveTurn);
        // The turn has already come back, yet the earlier change must still be announced, and
        // before the later one. The streak message set above holds up the queue.
        first.Until(() => first.texts.Contains("Opponent's turn"), seconds: 5);
        first.Until(() => first.texts.Contains("Your turn"), seconds: 5);
    }

    [Fact]
    public void NobodyIsCalledToTheTableAfterTheEnd()
    {
        var (shooter, watcher) = Meet();
        shooter.Click<MainMenu>(menu => menu.settingsClickRegistrator);
        shooter.Click("Leave the table");
        // The shooter's dialog stays open while the time runs out, so that giving up coincides
        // with the moment when the watcher would be called to the table.
        watcher.Until(() => watcher.Find<FallReasonMessageWidget>() != null, what: "the shooter's time to run out");
        shooter.Click("Give up");
        watcher.AwaitText("You win!");
        watcher.Until(() =>
        {
            Assert.DoesNotContain("Your turn", watcher.texts);
            return watcher.Find<MatchResultMenu>() != null;
        });
    }

    [Fact]
    public void APlayerGivesUpWhileTheBallsRoll()
    {
        var (shooter, watcher) = Meet();
        shooter.Strike(1);
        GiveUp(shooter);
        Assert.True(shooter.live!.simulator.isSimulating);

        watcher.AwaitText("You win!");
        watcher.Wait(1);
        watcher.Picture("winner");
        Assert.Contains("Your opponent has left the table", watcher.texts);
        // The reason for the win is shown over the table first, and the result menu must not cover
        // it yet.
        Assert.Null(watcher.Find<MatchResultMenu>());
        var result = watcher.Await<MatchResultMenu>(_ => watcher.texts.Contains("Continue"));
        watcher.Picture("result");
        Assert.Equal(["5"], watcher.Read(result.GetComponentInChildren<PlayerCardWidget>()!.GetComponentInChildren<SimpleCounterAnimationWidget>()!));
        Array.ForEach(games, game => game.PassResult());
        AssertStanding(watcher, chips: 2100, points: 5, matches: 1);
        AssertStanding(shooter, chips: 1900, points: 0, matches: 1);
    }

    [Fact]
    public void WhoLetsTheTimeRunOutAgainAndAgainLosesAndBothAreTold()
    {
        // Nobody strikes, so the turns run out alternately. The player who began reaches the limit
        // first and loses.
        var (idle, other) = Meet();
        foreach (var game in games)
        {
            game.Until(() => game.texts.Contains("Time ran out too many times in a row"), seconds: 400);
            game.Wait(.3);
            game.Picture("time-out");
        }
        other.AwaitText("You win!");
        Assert.DoesNotContain("Your opponent has left the table", other.texts);
        Array.ForEach(games, game => game.PassResult());
        AssertStanding(other, chips: 2100, points: 5, matches: 1);
    }

    [Fact]
    public void AHintThatWaitsForThePlayerEndsWithTheTurnOrTheShot()
    {
        Meet().shooter.Strike(1);
        // AwaitTurn gives null once a match is over, which can't be the case right after the
        // break.
        var (first, second) = AwaitTurn()!.Value;
        // Each player lets the turn run out. The second time-out gives the first player ball in
        // hand, which the hint to drag below depends on.
        foreach (var game in new[] { first, second })
        {
            game.AwaitText("Click a ball to aim at it");
            game.Wait(.5);
            game.Picture("hint to aim");
            game.AwaitText("Time ran out. Your opponent");
        }

        first.AwaitText("Drag the ball where you want it");
        first.Wait(.5);
        first.Picture("hint to drag");
        // The strike is made without moving the ball, so it is the shot, not a drag, that must end
        // the hint.
        first.Strike(.5f);
        Assert.DoesNotContain("Drag the ball where you want it", first.texts);
    }

    [Fact]
    public void WhoHasOnlyTheEightBallLeftIsNotToldOfAGroup()
    {
        var (shooter, _) = Meet(account => account.Get<ClubMatchSoftTutorials>().SetHitBallHintShown());
        // The initial state is edited and applied to the shooter's client alone, which spares
        // playing a match down to the 8-ball.
        var state = shooter.live!.matchContext.initialMatchState;
        (state.triangleCollided, state.cueBallDrag, state.playersBallsTargets) = (true, BallDrags.NoDragging, [PlayerBallsTargets.Ball8, PlayerBallsTargets.Ball8]);
        shooter.Do(() => new MatchStateApplier(shooter.live).ApplyMatchState(state));
        shooter.Until(() => shooter.texts.Contains("Pot the 8-ball and this is yours"), seconds: 1);
    }

    [Fact]
    public void AnEightBallThatFellWithAGroupsLastBallAndCameBackLiesInTheTray()
    {
        var (shooter, _) = Meet();
        var state = shooter.live!.matchContext.initialMatchState;
        // The ball is marked as pocketed before the state puts it back on the table, so the client
        // has to undo its own record of the fall.
        shooter.live.components.balls.balls[8].pocketed = true;
        state.ballPositionOverrides = new Dictionary<int, Quelnum.QVector2> { [8] = default };
        state.playersBallsTargets = [PlayerBallsTargets.Ball8, PlayerBallsTargets.Ball8];
        shooter.Do(() => new MatchStateApplier(shooter.live).ApplyMatchState(state));
        shooter.Wait(.5);
        // Both players are on the 8-ball, so each of the two trays holds one ball.
        Assert.Equal(2, shooter.FindAll<Common.Core.Hud.BallIndicator>().Count);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TwoRandomPlayersFinishTheirMatch(int seed)
    {
        Meet(TakeEmptyCue);
        var match = server.Get<MatchServer>().Find(games[0].OnServer(account => account.Get<Matchmaking>().state.match!.id))!;
        // The seeds differ between the players and between the cases: seed 2 gives 20 and 21, seed
        // 3 gives 30 and 31. Giving up is avoided so that the match is played out.
        var players = games.Select((game, index) => new RandomPlayer(game, 10 * seed + index) { avoids = GivesUp }).ToArray();
        for (var move = 0; !match.isOver; move++)
        {
            var game = games[move % 2];
            // Players alternate by move % 2 and the pull comes at every third move, so 0, 3, 6 and
            // 9 serve both in turn. It needs the table to be the only menu open.
            if (game.isOnLiveTurn && game.menus.Count == 1 && move % 3 == 0)
                PullAnyhow(game);
            players[move % 2].Roam(moves: 1);
        }

        // whatever dialog is open by now
        Array.ForEach(games, game => game.Kill().Start().AwaitLogin());
        // Either player may win. Sorting puts the loser's (0, 1) before the winner's (5, 1),
        // whichever game they belong to.
        Assert.Equal([(0, 1), (5, 1)], games.Select(game => (game.player.clubsModel.GetTotalPoints(), game.player.statsModel.totalMatches)).Order());

        static bool GivesUp(SceneObject button) => button.GetComponentInChildren<Text>()?.text == "Give up";

        static void PullAnyhow(Game game)
        {
            var slot = game.Find<MainMenu>()!.cuePullInputListener.referenceParentTransform.worldRect;
            // Pulls along the full height of the slot, from its max.Y to its min.Y, without regard
            // to the aim.
            game.Drag(new(slot.center.X, slot.max.Y), new(slot.center.X, slot.min.Y));
        }
    }

    /// <summary>And nothing but the fee.</summary>
    private static void TakeEmptyCue(Account account)
    {
        account.TakeCue(Harbour, charges: 0);
        // The fee takes all 100 chips, so a recharge during the match can only be paid with gems.
        account.Get<Chips>().Set(100);
        account.Get<Gems>().Set(100);
    }
}
