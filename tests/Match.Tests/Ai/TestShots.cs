/*
 * Sets up a physics table with chosen balls so that tests can ask the bot for a shot and then play
 * it. The constructor loads the match's assets and puts the balls on the table, Decide runs a
 * HitSelector over them, and Play carries its result out. All of them share one physics instance,
 * so Play changes the table that a later Decide sees.
 */
using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Results;
using Client.Core;
using Client.Core.Ai;
using Common.Core.BilliardBall;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Configuration.Table;
using Common.Core.Helpers;
using Common.DataTypes;
using Orvex;
using Quelnum;

namespace Match.Tests.Ai;

/// <summary>A few balls on a match's table and a bot that looks at them. The cue ball comes first.</summary>
internal sealed class TestShots
{
    private const float CueMaxForce = 9;

    private readonly TableConfig _tableConfig;
    private readonly BilliardTableConfig _physicsTableConfig;
    private readonly List<Pool8Ball> _balls = [];

    public TestShots(params (BallType type, float x, float y)[] balls)
    {
        var resources = new Engine().resources;
        MatchAssets.Define(resources);
        var configuration = resources.Load<CoreConfiguration>("CoreConfiguration")!;
        (config, _tableConfig) = (configuration.core, configuration.tablesConfig.clubTable);
        _physicsTableConfig = ConfigPhysicsHelpers.GetTableConfig(_tableConfig);
        physics = new BilliardPhysics(ConfigPhysicsHelpers.GetPhysicsConfig(config.physicsConfig), _physicsTableConfig);
        physics.SetResultsMask(ResultsMask.Events);
        foreach (var (type, x, y) in balls)
        {
            // The id is the ball's index in the list, so the first ball gets 0, the id that Play
            // moves and hits as the cue ball.
            var ball = new BilliardBall { physBallId = _balls.Count, radius = BilliardHelpers.BallRadius };
            physics.AddBall((QVector2)new Vector2(x, y), (quelnum)ball.radius, QQuaternion.identity, ball.physBallId, 0);
            _balls.Add(new Pool8Ball(type, ball));
        }
    }

    public BilliardConfig config { get; }
    public BilliardPhysics physics { get; }

    /// <summary>
    /// A new selector and a new Random are made for each call, so the seed alone sets the random
    /// sequence and earlier calls don't shift it.
    /// </summary>
    public HitSelector.Result Decide(float difficulty = 1, int seed = 1, PlayerBallsTargets targets = PlayerBallsTargets.Solids,
        bool isBreak = false, bool isBallInHand = false) =>
        new HitSelector(_physicsTableConfig, _tableConfig.dragAreaFullTablePolygon, _tableConfig.dragAreaKitchenPolygon, physics, new Random(seed))
            .GetResult(CueMaxForce, 0, _balls, targets, new DifficultyDataModel(config.playersAiConfigs[0], difficulty), !isBreak, isBallInHand);

    /// <summary>Plays the decision without the trembling of a hand and returns the balls that fell.</summary>
    public int[] Play(HitSelector.Result result)
    {
        // The cue ball is moved only if the decision puts it elsewhere, and a place that physics
        // refuses fails the test.
        if (result.validHit.hitWay.cueBallPosition != (Vector2)physics.GetPosition(0))
            Assert.True(physics.TryMoveBall(0, (QVector2)result.validHit.hitWay.cueBallPosition));
        // Half as much force again is added, up to the limit: 4 becomes 6, but 7 gives 9 and not
        // 10.5.
        var force = (quelnum)MathF.Min(result.validHit.hitParameters.force * 1.5f, CueMaxForce);
        physics.Hit(0, force, Utilities.GetAngleDegDirection((quelnum)result.targetAngle), QVector2.zero);
        var pocketed = new List<int>();
        while (!physics.sleeping)
            pocketed.AddRange((physics.Simulate(64).pocketEvents ?? []).Select(pocketEvent => pocketEvent.ballId));
        return [.. pocketed];
    }
}
