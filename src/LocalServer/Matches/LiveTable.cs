/*
 * Keeps a match's physics and referee, and plays a shot to its end in one call. Play simulates
 * until the balls sleep, describes and judges what the log holds, puts balls back where the rules
 * ask for it, and returns how long the roll lasts. The table is therefore at rest again while the
 * clients still watch the balls move. Changes made outside the simulation gather in _overrides,
 * which LiveMatch takes when it begins the next state.
 */
using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Results;
using Client.Core;
using Client.Core.Rules;
using Client.Core.Shots;
using Common.Core.Components.DraggingBall;
using Common.Core.Components.Hit;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Configuration.Table;
using Common.Core.Helpers;
using Common.DataTypes;
using Common.Matchmaking.Helpers;
using Orvex;
using Quelnum;
using Attempt = Common.GameplayProtocols.Player.ClubMatch.MatchResultClientContext.Attempt;
using Override = Common.Matchmaking.Protocols.GameState.NewMatchState.BallPositionOverride;

namespace LocalServer.Matches;

/// <param name="duration">Until the balls rest.</param>
internal sealed record PlayedShot(Verdict verdict, Attempt attempt, TimeSpan duration);

/// <summary>The balls of a match, and its referee. A ball's id is its number.</summary>
internal sealed class LiveTable
{
    public const int CueBallId = (int)BallType.CueBall;

    private const int Ball8Id = (int)BallType.Ball8;

    private readonly PocketAdjacentWallsConfigModel _pocketWalls;
    /// <summary>
    /// Balls put down by the rules or by a timeout since the last state, in the order it happened.
    /// </summary>
    private readonly List<Override> _overrides = [];

    public LiveTable(Random random, int breakerIndex, bool ball8Fall)
    {
        _pocketWalls = new PocketAdjacentWallsConfigModel(config);
        wirePhysics = ConfigPhysicsHelpers.GetPhysicsConfig(TableAsset.CreatePhysics()).ToWire();
        wireTable = new()
        {
            billiardTableConfig = ConfigPhysicsHelpers.GetTableConfig(config).ToWire(),
            dragAreaFullTablePolygon = config.dragAreaFullTablePolygon.ToWire(),
            dragAreaKitchenPolygon = config.dragAreaKitchenPolygon.ToWire(),
        };
        // Built from the wire records that the clients receive, not from the assets, so whatever
        // the conversion rounds is the same on both sides.
        physics = new BilliardPhysics(wirePhysics.ToPhysics(), wireTable.billiardTableConfig.ToPhysics());
        physics.SetResultsMask(ResultsMask.Events);

        var rack = TableAsset.CreateRack();
        // A ball's slot is its index in slots, and positions is read with that same index.
        var (slots, positions) = (Rack.Arrange(balls, random.Next()), rack.GetPositions(new RandomNumbers(random)));
        ballRadius = rack.GetRadius();
        foreach (var ball in balls)
            physics.AddBall((QVector2)positions[slots.IndexOf(ball)], (quelnum)ballRadius, QQuaternion.identity, (int)ball, 0);
        referee = new Referee(physics, balls, breakerIndex, ball8Fall);
    }

    /// <summary>
    /// GetValues sorts by value and Describe looks balls up by their id, so the values of BallType
    /// have to run from 0 without a gap.
    /// </summary>
    public static BallType[] balls { get; } = Enum.GetValues<BallType>();

    public TableConfig config { get; } = TableAsset.Create("ClubTable");
    public Live.Configs.PhysicsConfig wirePhysics { get; }
    public Live.Configs.TableConfig wireTable { get; }
    public float ballRadius { get; }
    public BilliardPhysics physics { get; }
    public Referee referee { get; }

    public bool hasBallInHand => referee.cueBallDrag != BallDrags.NoDragging;

    /// <summary>
    /// Whatever is not FullTable gives the kitchen, NoDragging too, so this means something only
    /// while hasBallInHand is true.
    /// </summary>
    private DragArea dragArea =>
        referee.cueBallDrag == BallDrags.FullTable ? config.dragAreaFullTablePolygon : config.dragAreaKitchenPolygon;

    /// <summary>
    /// Where the cue points when a turn begins: at the nearest ball that may be played, which is the rack's first one for the break. Those
    /// come last that lie behind others or the jaw of a pocket.
    /// </summary>
    public float GetOpeningAngle() => CueAngles.FromDirection(balls
        .Where(ball => ball != BallType.CueBall && (!referee.isTriangleCollided || EightBallRules.IsRightBall(referee.currentTarget, ball))
            && !physics.GetBallInfo((int)ball).pocketed)
        .OrderBy(ball => (!CueAngles.IsMetFirst(physics, CueBallId, (int)ball), GetWay(ball).LengthSquared()))
        .Select(GetWay).FirstOrDefault(Vector2.UnitX));

    public QVector2 PickUpCueBall() => dragArea.PickUp(physics.GetPosition(CueBallId));

    /// <summary>Gives where the hand gets to. The ball lies there, or just beside what is in its way.</summary>
    public QVector2 DragCueBall(QVector2 from, QVector2 to)
    {
        // The area limits the move first. If the ball cannot lie at that place, from is returned
        // and the hand has not moved.
        var place = dragArea.Drag(from, to);
        return physics.TryMoveBall(CueBallId, place) ? place : from;
    }

    public PlayedShot Play(HitContext hit, int? calledPocket, string cueKey)
    {
        var log = new ShotLog(CueBallId);
        var steps = 0;
        physics.Hit(hit.physBallId, hit.force, hit.hitDirection, hit.spin);
        // One step at a time, so that the steps can be counted for the duration: 600 steps of 0.01
        // s would make 6 s.
        for (; !physics.sleeping; steps++)
            log.Add(physics.Simulate(1));

        // Comes before Judge, because it needs the target that held when the shot was played. The
        // fall is known only afterwards and is filled in then.
        var attempt = Describe(log, calledPocket, cueKey);
        var verdict = referee.Judge(log, calledPocket);
        attempt.fall = verdict.fall;
        // Both balls go to the same reset point. If both have to be put back, the 8-ball is there
        // first.
        if (verdict.ball8 == Ball8Outcome.PutBack)
            PutBack(Ball8Id);
        // Once there is a winner no turn follows, and the cue ball stays in its pocket.
        if (referee.winnerIndex == null && physics.GetBallInfo(CueBallId).pocketed)
            PutBack(CueBallId);
        return new PlayedShot(verdict, attempt, TimeSpan.FromSeconds(steps * (float)physics.timeStep));
    }

    public PlayedShot TimeOut()
    {
        // a drag that was cut short has left the ball somewhere else on each screen
        if (hasBallInHand)
        {
            var place = physics.GetPosition(CueBallId);
            physics.TryMoveBall(CueBallId, place);
            _overrides.Add(new() { id = CueBallId, position = place.ToVector2() });
        }
        // Nothing has rolled, so the duration is zero. The attempt lists no balls.
        return new PlayedShot(referee.JudgeTimeOut(), CreateAttempt("", FallReason.TimeOut), TimeSpan.Zero);
    }

    /// <summary>What the clients have to do to their tables to get this one.</summary>
    public Override[] TakeOverrides()
    {
        // Copied before the list is cleared, or the caller would get an empty one.
        Override[] taken = [.. _overrides];
        _overrides.Clear();
        return taken;
    }

    public static Attempt CreateAttempt(string cueKey, FallReason fall = FallReason.None) => new()
    {
        cueKey = cueKey,
        fall = fall,
        pocketedBalls = new() { rightPocketedBallsIndexes = [], wrongPocketedBallsIndexes = [] },
        trickShots = [],
    };

    /// <summary>Before the referee has judged the shot.</summary>
    private Attempt Describe(ShotLog log, int? calledPocket, string cueKey)
    {
        var attempt = CreateAttempt(cueKey);
        // The cue ball counts as neither right nor wrong, so it is left out.
        foreach (var drop in log.pocketEvents.Where(drop => drop.ballId != CueBallId))
        {
            // The 8-ball is right only in the called pocket. Called for pocket 2 and dropped in 4
            // it is wrong; with no call the drop is compared with itself, so any pocket will do.
            var isRight = EightBallRules.IsRightBall(referee.currentTarget, balls[drop.ballId])
                && (drop.ballId != Ball8Id || drop.pocketId == (calledPocket ?? drop.pocketId));
            (isRight ? attempt.pocketedBalls.rightPocketedBallsIndexes : attempt.pocketedBalls.wrongPocketedBallsIndexes).Add(drop.ballId);
            // Looked for only in right balls, and only once the triangle has been hit.
            if (isRight && referee.isTriangleCollided)
                attempt.trickShots.AddRange(TrickShots.Find(log, CueBallId, drop.ballId, _pocketWalls.pocketAdjacentWalls[drop.pocketId]));
        }
        return attempt;
    }

    /// <summary>
    /// From the cue ball to the given one. GetOpeningAngle takes both the distance and the
    /// direction from it.
    /// </summary>
    private Vector2 GetWay(BallType ball) => (Vector2)(physics.GetPosition((int)ball) - physics.GetPosition(CueBallId));

    /// <summary>
    /// Notes an override as well, because the clients' own run of the shot leaves the ball in its
    /// pocket.
    /// </summary>
    private void PutBack(int ballId)
    {
        var place = (QVector2)config.resetPoint;
        physics.PlacePocketedBall(ballId, place);
        _overrides.Add(new() { id = ballId, position = place.ToVector2() });
    }
}
