using Common.Core.Pool8.Api;
using Quelnum;

namespace Journeys;

/// <summary>One player's client sends whatever it likes.</summary>
public class HostileOpponentTests : TwoPlayerJourney
{
    private static readonly float[] _wildNumbers = [float.NaN, float.PositiveInfinity, float.MinValue, float.Epsilon, -0f, 1, 9, 999_999];
    private static readonly TimeSpan[] _wildTimes =
        [TimeSpan.MinValue, TimeSpan.MaxValue, TimeSpan.Zero, TimeSpan.FromTicks(1), TimeSpan.FromSeconds(.3), TimeSpan.FromDays(1)];

    private readonly Random _random = new(1);

    [Fact]
    public void TheOtherPlayerNeitherCrashesNorSeesAnotherTableThanTheServer()
    {
        var (honest, hostile) = Meet();
        var sender = hostile.live!.externalCommandsSender;
        for (var turn = 0; turn < 8 && AwaitTurn() is var (shooter, _); turn++)
        {
            for (var i = 0; i < 150; i++)
            {
                hostile.Do(() => sender.SendCommand(AnyCommand(), final: _random.Next(3) == 0));
                Wait(_random.Next(2) * .03);
            }
            if (shooter == honest)
                honest.Strike(.6f);
            else
                hostile.Do(() => sender.SendCommand(new HitCommand(), final: false));
            var stateId = shooter.live!.externalMatchStateModel.stateId;
            shooter.Until(() => games.All(game => game.live?.externalMatchStateModel.stateId != stateId));
        }

        Wait(20);
        // the hostile client never rolled its own shots
        var loads = server.Get<Analytics>().Find("pvp_club_match_invalid_physics_event");
        Assert.NotEmpty(loads);
        Assert.All(loads, load => Assert.Contains(hostile.account.publicId, load.ToJsonString()));
    }

    private BaseCommand AnyCommand()
    {
        var (time, ballId) = (_random.GetItems(_wildTimes, 1)[0], _random.Next(3) > 0 ? 0 : _random.Next(-2, 18));
        var (x, y) = (AnyNumber(), AnyNumber());
        return _random.Next(13) switch
        {
            0 => new StartRotateCueCommand { angle = x },
            1 => new RotateCueCommand { angle = x * (quelnum)360f, elapsedTimeSinceStartRotate = time },
            2 => new StartCuePullValueCommand { cuePull = x, forceNorm = y },
            3 => new SetCuePullValueCommand { cuePull = x, forceNorm = y, elapsedTimeSinceStartCuePull = time },
            4 => new DragBallStartCommand { ballId = ballId, startPosition = new(x, y) },
            5 => new DragBallCommand { ballId = ballId, newPosition = new(x, y), elapsedTimeSinceStartDrag = time },
            6 => new DragBallEndCommand { ballId = ballId, newPosition = new(x, y), elapsedTimeSinceStartDrag = time },
            7 => new StartMoveSpinPositionCommand { position = new(x, y) },
            8 => new MoveSpinPositionCommand { position = new(x, y), elapsedTimeSinceStartMove = time },
            9 => new EndMoveSpinPositionCommand { position = new(x, y), elapsedTimeSinceStartMove = time },
            10 => new CallPocketCommand { pocketId = ballId },
            11 => new BallAimClickCommand { ballId = ballId },
            _ => new ShowReactionCommand { participantIndex = ballId, reactionKey = "<none>" },
        };
    }

    private quelnum AnyNumber() => (quelnum)(_random.Next(4) == 0 ? _random.GetItems(_wildNumbers, 1)[0] : 1.5f * _random.NextSingle() - .5f);
}
