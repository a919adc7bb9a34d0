/*
 * Sets up physics from the table and physics assets, lets the bot choose a hit and plays it until
 * the balls rest. Decide returns a choice, Play turns that choice into an angle and a share of the
 * full force, and Shoot runs the simulation and returns its log. They all work on one physics
 * object, so a second shot starts from where the first one left the balls.
 */
using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Results;
using Client.Core;
using Client.Core.Ai;
using Client.Core.Shots;
using Common.Core.Components.Hit;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Configuration.Table;
using Common.Core.Helpers;
using Common.DataTypes;
using Orvex;
using Quelnum;

namespace Rules.Tests;

/// <summary>Balls on a match's table and a bot that looks at them. The cue ball comes first.</summary>
internal sealed class TestTable
{
    /// <summary>
    /// Given both to the bot and to the hit, so that the chosen force and the played force share
    /// one scale.
    /// </summary>
    public const float CueMaxForce = 9;

    public TestTable(params (BallType type, float x, float y)[] balls)
    {
        this.balls = [.. balls.Select(ball => ball.type)];
        // The table config is ready here because property initializers run before the
        // constructor's body.
        physics = new BilliardPhysics(ConfigPhysicsHelpers.GetPhysicsConfig(TableAsset.CreatePhysics()), ConfigPhysicsHelpers.GetTableConfig(config));
        physics.SetResultsMask(ResultsMask.Events);
        // A ball's place in the arguments becomes its physics id, which is why Play and Shoot can
        // name the cue ball as 0.
        foreach (var (id, (_, x, y)) in balls.Index())
            physics.AddBall((QVector2)new Vector2(x, y), (quelnum)BilliardHelpers.BallRadius, QQuaternion.identity, id, 0);
    }

    /// <summary>All sixteen balls, ready for the break.</summary>
    public static TestTable Racked(int seed) => new([.. Rack.Arrange(Enum.GetValues<BallType>(), seed)
        .Zip(TableAsset.CreateRack().GetPositions(new RandomNumbers(new Random(seed))), (type, place) => (type, place.X, place.Y))]);

    public static BilliardAiConfig bot { get; } = BotAsset.Create(useHardHits: true);
    public TableConfig config { get; } = TableAsset.Create("ClubTable");
    public BilliardPhysics physics { get; }
    public BallType[] balls { get; }

    /// <summary>
    /// The selector and its random numbers are new on each call, so the draws depend on the seed
    /// and not on earlier decisions. Note that the break flag is passed on negated.
    /// </summary>
    public HitSelector.Result Decide(float difficulty = 1, int seed = 1, PlayerBallsTargets targets = PlayerBallsTargets.Solids,
        bool isBreak = false, bool isBallInHand = false) =>
        new HitSelector(physics.activeTableConfig, config.dragAreaFullTablePolygon, config.dragAreaKitchenPolygon, physics, new Random(seed))
            .GetResult(CueMaxForce, 0, balls, targets, new DifficultyDataModel(bot, difficulty), !isBreak, isBallInHand);

    /// <summary>Plays the decision without the trembling of a hand.</summary>
    public ShotLog Play(HitSelector.Result result, bool isBallInHand = false)
    {
        // With the ball in hand the cue ball must move before the hit; a refused move throws
        // rather than playing from the old place.
        if (isBallInHand && !physics.TryMoveBall(0, (QVector2)result.validHit.hitWay.cueBallPosition))
            throw new InvalidOperationException("The bot wants the cue ball where there is no room");
        // The force is raised by half, taken as a share of 9 and capped at 1: force 3 plays at
        // 0.5, force 6 or more at full strength.
        return Shoot(result.targetAngle, MathF.Min(result.validHit.hitParameters.force * 1.5f / CueMaxForce, 1));
    }

    public ShotLog Shoot(float angle, float forceNorm)
    {
        var hit = HitContext.Create(0, (quelnum)angle, (quelnum)forceNorm, QVector2.zero, (quelnum)CueMaxForce, quelnum.One);
        physics.Hit(hit.physBallId, hit.force, hit.hitDirection, hit.spin);
        var shot = new ShotLog(0);
        // Each step's result is added in turn, so the log keeps the order of events across steps.
        while (!physics.sleeping)
            shot.Add(physics.Simulate(64));
        return shot;
    }
}
