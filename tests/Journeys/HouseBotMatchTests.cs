using System.Numerics;
using Common.Core.Pool8.UI;
using Common.DataTypes;
using LocalServer.Matches;
using ControlState = Common.Core.Components.ControlState.State;

namespace Journeys;

/// <summary>A table that differs from the server's is replaced by it, which would hide any mistake in the inputs or their playback.</summary>
public class HouseBotMatchTests : LiveTableJourney
{
    [Fact]
    public void InTwentyMatchesOnABadLineTheTableNeverDiffersFromTheServers()
    {
        var (game, random) = (Play(), new Random(1));
        game.line.MuddleSamples(server.Get<MatchServer>().host.port, random);
        var shots = 0;
        for (var i = 0; i < 20; i++)
        {
            var rules = plainRules with { callingPocket = Enum.GetValues<CallingPocketType>()[i % 3], ball8Fall = i % 4 < 2 };
            StartMatch(rules, i % 2 == 0 ? [game, null] : [null, game]);
            for (; game.AwaitLiveTurn(); shots++)
                game.Do(() => PlayTurn(game, random));
            AwaitEnd(game);
            Assert.DoesNotContain(outcome!.reason, (MatchFinishReason[])[MatchFinishReason.Afk, MatchFinishReason.Disconnected]);
        }

        Wait(60);
        // the reports of the hits prove that one of a forced load would have arrived too
        Assert.Equal(shots, server.Get<Analytics>().Find("pvp_club_match_attempt_hit_event").Count);
        Assert.Equal(0, forcedLoads);
        Assert.True(game.line.muddledSamples > 1000, $"Only {game.line.muddledSamples} samples were lost or late");
    }

    /// <summary>With every kind of gesture, but without much hope.</summary>
    private static void PlayTurn(Game game, Random random)
    {
        var table = game.live!.components;
        Assert.Null(table.calledPocket.pocketId);
        if (table.controlState.state == ControlState.CallingPocket)
            game.CallPocket(random.Next(6));
        if (table.cueBall.ball!.drag != BallDrags.NoDragging)
            game.PlaceCueBall(Any() * new Vector2(1.4f, .75f));
        var targets = table.balls.balls.Values.Where(ball => !ball.pocketed && table.localPlayer.ballsTarget.IsPlayerTargetBall(ball.targetType));
        game.AimAt(game.GetPlace(random.GetItems(targets.ToArray(), 1)[0]));
        game.AwaitPullSlider();
        switch (random.Next(3))
        {
            case 0:
                game.SetSpin(Any());
                break;
            case 1:
                var wheel = game.Find<MainMenu>()!.controlAngleWidget.rect.worldRect.center;
                game.Drag(wheel, wheel + new Vector2(0, 40 * Any().Y));
                break;
            default:
                var cloth = game.GetPlaceOnTable(Any() * .6f);
                game.Drag(cloth, cloth + 10 * Any());
                game.Wait(.5);
                break;
        }
        game.Strike(.3f + .7f * random.NextSingle());

        Vector2 Any() => new(2 * random.NextSingle() - 1, 2 * random.NextSingle() - 1);
    }
}
