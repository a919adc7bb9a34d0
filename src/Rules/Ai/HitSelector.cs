/*
 * Turns the present table into one shot for the bot. GetResult loads the balls, then either
 * returns a break shot or has ScorePocketHitWays collect and rate the ways into a pocket. Choose
 * picks among these through SelectSuccessHit or SelectFailedHit, and GetEmergencyChoice steps in
 * when there are none. The picked shot's angle is then shifted by the chosen error. The buffers
 * and the fields for difficulty, force and cue ball are overwritten by each call, so one instance
 * can serve only one call at a time.
 */
using System.Numerics;
using Billiard.Physics;
using Client.Core.Ai.Shots;
using Common.Core.Configuration.Table;
using Common.Core.Helpers;
using Common.DataTypes;
using QuarnMobile.MathHelpers;
using Quelnum;
using Ball = Client.Core.Ai.Shots.Ball;

namespace Client.Core.Ai;

/// <summary>
/// The bot's decision. By its skill and luck the shot succeeds or fails: then it picks one of the shots that are easy for
/// it and plays it nearly right, or one that is too hard and misses it by more. The order of its draws is fixed, so the
/// same generator on the same table decides the same.
/// </summary>
public sealed partial class HitSelector
{
    private const float DegreesPerRadian = 57.29578f;

    private readonly DragArea _dragAreaFullTable;
    private readonly DragArea _dragAreaKitchen;
    private readonly BilliardPhysics _physics;
    private readonly HitParametersCalculator _hitParametersCalculator = new();
    private readonly HitWaysFinder _hitWaysFinder;
    private readonly ActiveBalls _activeBalls = new();
    /// <summary>
    /// Also handed to the helpers that draw, so an added, removed or moved draw changes the
    /// decisions after it.
    /// </summary>
    private readonly Random _random;
    /// <summary>
    /// Borrowed from the finder until ReturnHitWays gives them back, so the way inside a Result
    /// should not be used after the next GetResult.
    /// </summary>
    private readonly List<HitWay> _hitWaysBuffer = [];
    private readonly Dictionary<int, BilliardPhysicsPocketConfig> _pocketConfigById;
    /// <summary>
    /// Holds only ways with a rating, so it can be shorter than _hitWaysBuffer or even empty when
    /// that one is not.
    /// </summary>
    private readonly List<(HitWay hitWay, float complexity)> _scoredHitWaysBuffer = [];

    /// <summary>
    /// Set by GetResult before anything reads it; the private methods count on that.
    /// </summary>
    private DifficultyDataModel _difficulty = null!;
    private float _cueMaxForce;
    private Ball _cueBall;

    public HitSelector(
        BilliardTableConfig tableConfig, DragArea dragAreaFullTable, DragArea dragAreaKitchen, BilliardPhysics physics, Random random)
    {
        _dragAreaFullTable = dragAreaFullTable;
        _dragAreaKitchen = dragAreaKitchen;
        _physics = physics;
        _random = random;
        _hitWaysFinder = new HitWaysFinder(tableConfig, physics);
        _pocketConfigById = tableConfig.pockets.ToDictionary(pocket => pocket.id);
    }

    /// <param name="balls">By their ids in the physics.</param>
    /// <param name="isTriangleCollided">False for the break.</param>
    /// <param name="isFullTableDrag">The cue ball may be put anywhere.</param>
    public Result GetResult(float cueMaxForce, int cueBallId, IReadOnlyList<BallType> balls, PlayerBallsTargets targets,
        DifficultyDataModel difficulty, bool isTriangleCollided, bool isFullTableDrag)
    {
        // Has to come first, because the cue ball in the next line is looked up among the balls
        // that this loads.
        _activeBalls.Set(_physics, cueBallId, balls, targets);
        (_difficulty, _cueMaxForce, _cueBall) = (difficulty, cueMaxForce, _activeBalls.GetBall(cueBallId));
        // Gives back the ways of the previous call before the finder is set up for the new table.
        ReturnHitWays();
        _hitWaysFinder.Setup(_activeBalls.balls, cueBallId);

        if (!isTriangleCollided)
        {
            var moveCueBall = Draw() <= difficulty.moveCueBallOnBreakTriangleProbability;
            var breakHit = BreakTriangleHitCalculator.GetHit(
                difficulty, _activeBalls, cueBallId, cueMaxForce, moveCueBall, _random, _dragAreaKitchen);
            // The break is played as calculated, without an error in pull or angle, and is
            // reported as not meant to succeed.
            return new Result(breakHit, null, 0, CueAngles.FromDirection(breakHit.hitParameters.direction), null,
                new Result.AnalyticsContext(breakHit.complexity, false, breakHit));
        }

        ScorePocketHitWays(isFullTableDrag);
        var choice = _scoredHitWaysBuffer.Count > 0 ? Choose() : GetEmergencyChoice(cueBallId);
        var angle = GetDeviatedTargetAngle(choice.hit, choice.angleDeviation);
        // Only a path that starts with a ball is limited. One that goes to a wall first has no
        // ball whose tangents could bound the angle.
        if (choice.hit.hitWay.path.nodes is [HitPathBallNode ball, ..])
            angle = GetClampedAngle(angle, _activeBalls.GetBall(ball.ballId), choice.hit.hitWay.cueBallPosition);
        // Draws even when there is no alternative, so the number of draws does not depend on it.
        return new Result(choice.hit, Draw() <= difficulty.invalidHitProbability ? choice.alternative : null,
            choice.pullDeviation, angle,
            new Result.DebugContext(choice.isSuccess, choice.hit.complexity, difficulty.botRandomValue, difficulty.botDifficulty),
            new Result.AnalyticsContext(choice.bestComplexity, choice.isSuccess, choice.hit));
    }

    private void ScorePocketHitWays(bool isFullTableDrag)
    {
        // Placing ways are collected first, and as the later sort is stable, they win a tie
        // against the others.
        if (isFullTableDrag)
            _hitWaysFinder.CollectCueBallPlacingHitWays(_hitWaysBuffer, _dragAreaFullTable, _difficulty, _random);
        _hitWaysFinder.CollectBallPocketHitWays(_hitWaysBuffer);
        if (_difficulty.billiardAiConfig.useHardHits)
        {
            _hitWaysFinder.CollectBallBallPocketHitWays(_hitWaysBuffer);
            _hitWaysFinder.CollectWallBallPocketHitWays(_hitWaysBuffer);
        }
        foreach (var hitWay in _hitWaysBuffer)
        {
            // A way rated null cannot be chosen, but it stays in _hitWaysBuffer so that it is
            // given back later.
            if (HitWayComplexityCalculator.CalculateComplexity(hitWay, _difficulty, _activeBalls, _cueBall, _pocketConfigById) is { } complexity)
                _scoredHitWaysBuffer.Add((hitWay, complexity));
        }

        // Marks where the calculated ratings end. The ways appended from here on get a fixed
        // complexity from the config instead.
        var scoredCount = _hitWaysBuffer.Count;
        _hitWaysFinder.CollectCloseToPocketHitWays(_hitWaysBuffer, GetBallsCloseToPocket());
        ScoreNewHitWays(_difficulty.billiardAiConfig.closeToPocketComplexity);
        _hitWaysFinder.CollectBallWallPocketHitWays(_hitWaysBuffer);
        ScoreNewHitWays(_difficulty.billiardAiConfig.ballWallPocketComplexity);

        // Rates just the ways added since the last call. With 5 ways before and 7 now, those at 5
        // and 6 get the complexity, and the next call starts at 7. This relies on the finder
        // appending to the buffer.
        void ScoreNewHitWays(float complexity)
        {
            for (; scoredCount < _hitWaysBuffer.Count; scoredCount++)
                _scoredHitWaysBuffer.Add((_hitWaysBuffer[scoredCount], complexity));
        }
    }

    /// <summary>
    /// Runs lazily while the finder reads it, and yields only the bot's target balls that the
    /// physics finds close to a pocket.
    /// </summary>
    private IEnumerable<(int ballId, int pocketId)> GetBallsCloseToPocket()
    {
        foreach (var (id, ball) in _activeBalls.balls)
        {
            if (ball.ballType == Ball.BallType.Target && _physics.aiPhysics.FindClosePocketId((QVector2)ball.position) is { } pocketId)
                yield return (id, pocketId);
        }
    }

    /// <summary>
    /// Needs at least one scored way. Both weight lists must have entries too, so that one of the
    /// two groups is never empty when it is picked from.
    /// </summary>
    private Choice Choose()
    {
        // ways that are equally hard stay in the order in which they were found
        var scored = _scoredHitWaysBuffer.OrderBy(entry => entry.complexity).ToArray();
        var skill = _difficulty.botRandomValue;
        // With a skill of 0.4, complexities 0.1 and 0.2 count as within reach, and 0.5 and 0.9 as
        // too hard. A complexity equal to the skill is within reach.
        var success = Select(complexity => complexity <= skill, _difficulty.successHitSelectionWeights);
        var failed = Select(complexity => complexity > skill, _difficulty.failedHitSelectionWeights);
        var choice = DecideSuccess() ? SelectSuccessHit(success, failed) : SelectFailedHit(failed);
        // The easiest way on the table is reported, whichever one was picked.
        return choice with { bestComplexity = scored[0].complexity };

        // as many as there are weights
        Hit[] Select(Func<float, bool> isMeant, int[] weights) =>
        [
            .. scored.Where(entry => isMeant(entry.complexity)).Take(weights.Length)
                .Select(entry => CreateHit(entry.hitWay, entry.complexity, toPocketHit: true)),
        ];

        // Succeeds without a draw if nothing harder is there or if the next way is clearly harder:
        // with the last easy one at 0.3 and a threshold of 0.2, a next way at 0.6 is enough.
        // Otherwise luck decides. The index success.Length exists, because failed is not empty at
        // that point.
        bool DecideSuccess() => success.Length > 0
            && (failed.Length == 0
                || scored[success.Length].complexity >= success[^1].complexity + _difficulty.successResultObviousnessThreshold
                || Draw() <= _difficulty.successProbability);
    }

    private Choice SelectSuccessHit(Hit[] success, Hit[] failed)
    {
        var hit = success[0];
        Hit? alternative = null;
        // If the easy shots lie close together, the weights pick one; if they are spread wider,
        // the easiest is played and no alternative is shown.
        if (success[^1].complexity < hit.complexity + _difficulty.successHitSelectionObviousnessThreshold)
        {
            // Cuts the weights to the number of shots, so the index always fits.
            var index = RandomHelper.RandomWeightIndex(_difficulty.successHitSelectionWeights[..success.Length], _random);
            hit = success[index];
            // The next harder shot, which may come from the failed ones. With two easy shots and
            // index 1 it is failed[0], or null if there is none.
            alternative = success.Concat(failed).ElementAtOrDefault(index + 1);
        }

        // At most 1 here, as the complexity does not exceed the skill. With 0.2 against 0.4 it is
        // 0.5, so half of pullDeviationPlus is added and the angle is off by half of the cone's
        // half width, if the limit allows it.
        var relativeComplexity = hit.complexity / _difficulty.botRandomValue;
        var limit = _difficulty.maxSuccessRelativeAngleDeviation;
        return new Choice(hit, alternative, _difficulty.pullDeviationPlus * relativeComplexity,
            float.Clamp(relativeComplexity * RandomHelper.RandomSign(_random), -limit, limit), isSuccess: true);
    }

    /// <summary>Fails by the angle, by the force or by both.</summary>
    private Choice SelectFailedHit(Hit[] failed)
    {
        var index = RandomHelper.RandomWeightIndex(_difficulty.failedHitSelectionWeights[..failed.Length], _random);
        var hit = failed[index];
        var path = hit.hitWay.path;
        var relativeComplexity = hit.complexity / _difficulty.botRandomValue;

        // Over a wall nothing is drawn, and infinity passes neither test below, so such a shot
        // fails by angle and force together.
        var luck = path.overWall ? float.PositiveInfinity : Draw();
        var byAngleOnly = luck <= _difficulty.failByAngleOnlyProbability;
        // Shares one draw with the test above, so the two settings are bounds on the same scale.
        // With 0.3 and 0.5, the force alone is to blame only between them, in about 20 percent of
        // the draws.
        var byForceOnly = !byAngleOnly && luck <= _difficulty.failByForceOnlyProbability;
        // A miss by angle alone still gets enough pull. Otherwise the pull falls short.
        var pullDeviation = byAngleOnly
            ? _difficulty.pullDeviationPlus * Ranges.Clamp01(relativeComplexity)
            : GetMissingPull(relativeComplexity);
        var angleDeviation = byForceOnly ? 0 : relativeComplexity * RandomHelper.RandomSign(_random);
        // Applied before the limit below, so the corrected error is still held within it.
        if (path.nodes[^1] is HitPathPocketNode)
            angleDeviation *= _difficulty.failAngleCorrectionMult;
        var limit = _difficulty.maxFailRelativeAngleDeviation;
        return new Choice(hit, failed.ElementAtOrDefault(index + 1), pullDeviation, float.Clamp(angleDeviation, -limit, limit));
    }

    /// <summary>Without a shot into a pocket the bot tries to touch one of its balls at least.</summary>
    private Choice GetEmergencyChoice(int cueBallId)
    {
        // The random hit is calculated only when no ball can be reached, either directly or by a
        // wall.
        var hit = GetContactHit()
            ?? RandomHitCalculator.GetHit(_cueMaxForce, cueBallId, _random, _difficulty, _activeBalls, _pocketConfigById);
        var relativeComplexity = hit.complexity / _difficulty.botRandomValue;
        return new Choice(hit, null, GetMissingPull(relativeComplexity), relativeComplexity * RandomHelper.RandomSign(_random))
        {
            bestComplexity = hit.complexity,
        };
    }

    private Hit? GetContactHit()
    {
        // Drops the ways that got no rating; otherwise the first of them would be taken below as a
        // contact shot.
        ReturnHitWays();
        _hitWaysFinder.CollectToContactHitWays(_hitWaysBuffer);
        if (_hitWaysBuffer.Count == 0)
            _hitWaysFinder.CollectWallToContactHitWays(_hitWaysBuffer);
        // Takes the first way found without comparing, at the fixed complexity from the config.
        return _hitWaysBuffer.Count == 0
            ? null
            : CreateHit(_hitWaysBuffer[0], _difficulty.billiardAiConfig.toContactComplexity, toPocketHit: false);
    }

    /// <summary>
    /// Reads the force, the difficulty and the cue ball from the fields, so it works only after
    /// GetResult has set them.
    /// </summary>
    private Hit CreateHit(HitWay hitWay, float complexity, bool toPocketHit)
    {
        var parameters = _hitParametersCalculator.CalculateHitParameters(
            hitWay, _cueMaxForce, _physics, _difficulty, _activeBalls, _cueBall, _pocketConfigById);
        return new Hit(hitWay, parameters, complexity, toPocketHit);
    }

    private void ReturnHitWays()
    {
        // Must come before Clear, as the list is the only record of what has to go back.
        _hitWaysFinder.Return(_hitWaysBuffer);
        _hitWaysBuffer.Clear();
        _scoredHitWaysBuffer.Clear();
    }

    /// <summary>
    /// Zero up to a relative complexity of 1 and the full pullDeviationMinus from 2 on; 1.25 takes
    /// away a quarter of it. The minus sign makes the shot weaker.
    /// </summary>
    private float GetMissingPull(float relativeComplexity) =>
        -(_difficulty.pullDeviationMinus * Ranges.Clamp01(relativeComplexity - 1));

    private float Draw() => RandomHelper.RandomNormalizedFloat(_random);

    /// <param name="deviation">In half widths of the shot's cone.</param>
    private static float GetDeviatedTargetAngle(Hit hit, float deviation) =>
        CueAngles.FromDirection(hit.hitParameters.direction)
        + MathF.Abs((float)hit.hitWay.cueHitDirectionsCone.GetConeAngle() * 0.5f * DegreesPerRadian) * deviation;

    /// <summary>The cue ball still touches the ball that it is meant for.</summary>
    private float GetClampedAngle(float angle, Ball ball, Vector2 cueBallPosition)
    {
        // The circle's radius is the sum of both radii, because the balls touch when their centres
        // are that far apart. The tangents are thus the outermost directions that still graze the
        // ball. They start from the way's own cue ball position, which may be a newly placed one.
        Utilities.GetPointToCircleTangents((QVector2)cueBallPosition, (QVector2)ball.position, (quelnum)(_cueBall.radius + ball.radius),
            out var left, out var right, out _);
        var (leftAngle, rightAngle) = (CueAngles.FromDirection((Vector2)left), CueAngles.FromDirection((Vector2)right));
        // Here the angles are far from the jump between 180 and -180, so they can be compared as
        // they are.
        if (MathF.Abs(angle) < 90)
            return Clamp(angle, leftAngle, rightAngle);

        // around 180 degrees the sign changes
        var clamped = Clamp(ToPositive(angle), ToPositive(leftAngle), ToPositive(rightAngle));
        // Goes back to the signed range. With an angle of -170 and tangents at 170 and -175, the
        // values become 190, 170 and 185, so 185 is kept and returned as -175.
        return clamped > 180 ? clamped - 360 : clamped;

        static float ToPositive(float angle) => angle < 0 ? angle + 360 : angle;

        // Sorts the bounds first, since float.Clamp throws when the lower one is greater.
        static float Clamp(float angle, float a, float b) => float.Clamp(angle, MathF.Min(a, b), MathF.Max(a, b));
    }

    /// <summary>
    /// What the selection passes back to GetResult. The angle error counts in half widths of the
    /// shot's cone, not in degrees, and is signed for the side.
    /// </summary>
    private sealed record Choice(Hit hit, Hit? alternative, float pullDeviation, float angleDeviation, bool isSuccess = false)
    {
        /// <summary>
        /// Filled in by Choose or GetEmergencyChoice after the selection, so it is 0 until then.
        /// </summary>
        public float bestComplexity { get; init; }
    }
}
