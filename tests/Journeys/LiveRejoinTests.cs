/*
 * Breaks the connection, a client or the server during a live match and checks that play resumes
 * or is settled once. The tests read the standing after the return, often after a fresh login, so
 * that it reflects what the server kept. Chips, points and letters are compared together, as a
 * settlement touches them all.
 */
using System.Numerics;
using Client.Ui.Error;
using Client.Ui.MatchResult;
using Common.Core.Hud;
using Common.Core.Pool8.UI;
using Lobby = Client.Ui.MainMenu.MainMenu;

namespace Journeys;

public class LiveRejoinTests : TwoPlayerJourney
{
    [Fact]
    public void APlayerWhoIsCutOffReturnsToTheSameTurnAndFinishes()
    {
        Meet();
        var (shooter, watcher) = PlayUntilGroupsAreChosen();
        var (group, balls, stateId) = (shooter.live!.components.localPlayer.ballsTarget.targets, CountOwnBalls(shooter), shooter.live.externalMatchStateModel.stateId);

        var wheel = shooter.Find<MainMenu>()!.controlAngleWidget.rect.worldRect.center;
        shooter.Do(() => shooter.engine.pointer.Press(-1, wheel));
        // Moves the pointer in nine steps up to an offset of 90 and never releases it, so the line
        // is cut in the middle of a drag.
        for (var step = 1; step < 10; step++)
        {
            shooter.Do(() => shooter.engine.pointer.Move(-1, wheel + new Vector2(0, 10 * step)));
            Wait(.05);
        }
        var angle = shooter.live.components.cueAngle.angle;
        shooter.CutLine();
        watcher.Until(() => !watcher.live!.externalOpponentConnectionStateModel.isConnected, seconds: 10);
        Wait(.5);
        watcher.Picture("opponent away");
        shooter.Picture("cut off");
        shooter.MendLine();
        shooter.Click("Reconnect");

        shooter.Await<MainMenu>();
        shooter.AwaitLiveTurn();
        shooter.Picture("back");
        var table = shooter.live.components;
        Assert.Equal((stateId, group, balls, angle),
            (shooter.live.externalMatchStateModel.stateId, table.localPlayer.ballsTarget.targets, CountOwnBalls(shooter), table.cueAngle.angle));
        // The watcher runs a second behind the shooter and therefore has about one second more on
        // the clock.
        Assert.Equal(watcher.live!.components.controllingParticipant.turnTimeLeft.TotalSeconds - 1, table.controllingParticipant.turnTimeLeft.TotalSeconds, .3);
        Assert.True(watcher.live.externalOpponentConnectionStateModel.isConnected);

        var (winner, loser) = PlayToTheEnd();
        AssertStanding(winner, chips: 2100, points: 5, matches: 1);
        AssertStanding(loser, chips: 1900, points: 0, matches: 1);
        Assert.Equal(0, forcedLoads);

        static int CountOwnBalls(Game game) => game.Find<MainMenu>()!.participantTargetBallsWidget.GetComponentsInChildren<BallIndicator>().Count();
    }

    [Fact]
    public void WhoStaysAwayLosesOnce()
    {
        // Starting from 10 points makes the loss visible: a win leads to 15 and a loss to 9,
        // whereas a loser with 0 stays at 0.
        var (absent, other) = Meet(account => account.Get<Clubs>().SetClubPoints(0, 10));
        absent.Kill();
        other.Until(() => other.texts.Contains("Your opponent has left the table"), seconds: 75);
        other.PassResult();
        AssertStanding(other, chips: 2100, points: 15, matches: 1);

        absent.Start().Await<Lobby>();
        AssertStanding(absent, chips: 1900, points: 9, matches: 1);
        // A second login must not settle the same loss again, so nothing changes.
        AssertStanding(absent.Kill().Start().AwaitLogin(), chips: 1900, points: 9, matches: 1);
        Assert.Equal(["MatchLostMessage"], absent.matchLetters);
        Assert.Empty(other.matchLetters);
    }

    [Fact]
    public void WhoWinsWhileAwayIsPaidButGetsNoBoxBeyondTheSlots()
    {
        var (absent, other) = Meet(account =>
        {
            // Four boxes fill the slots, so a box for the win would have to go to overflow, which
            // must stay null.
            for (var slot = 0; slot < 4; slot++)
                account.Get<SlotLootBoxes>().AddSlotLootBox("wood", 0);
        });
        absent.Kill();
        GiveUp(other);
        other.Await<MatchResultMenu>();

        absent.Start().AwaitLogin();
        AssertStanding(absent, chips: 2100, points: 5, matches: 1);
        Assert.Null(absent.OnServer(account => account.Get<SlotLootBoxes>().state.overflow));
    }

    [Fact]
    public void AMatchThatDiesWithTheServerCostsNothing()
    {
        Meet().shooter.Strike(1);
        KillServer();
        Array.ForEach(games, game => game.Await<ConnectionLostMenu>());
        StartServer();

        foreach (var game in games)
        {
            game.Click("Reconnect");
            game.Await<Lobby>();
            // The chips are back at 2000 and no match is counted, so the stake isn't lost with the
            // server.
            AssertStanding(game, chips: 2000, points: 0, matches: 0);
            Assert.Equal(["MatchCalledOffMessage"], game.matchLetters);
        }
    }
}
