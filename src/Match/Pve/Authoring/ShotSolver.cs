/*
 * Chooses the next shot for the simulated players of LevelBench. Choose collects aims from
 * FindPots and then FindHits, and Try plays each with two forces on a private copy of the physics,
 * loaded from the saved state of the match. The first shot worth a clean pot is returned at once,
 * otherwise the best one seen. The match itself is only read, so its balls and goals stay the same
 * during the search.
 */
using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Results;
using Common.Core.Components.Hit;
using Common.Core.Helpers;
using Common.Core.Pve.Rules;
using Quelnum;

namespace Common.Core.Pve.Authoring;

using BilliardBall = BilliardBall.BilliardBall;

/// <param name="angle">Of the cue, in degrees.</param>
/// <param name="force">In metres a second.</param>
public readonly record struct Shot(float angle, float force);

/// <summary>Finds a plain shot without spin: it tries the easiest ones on a copy of the table, until one pots cleanly.</summary>
public sealed class ShotSolver(PveMatch match)
{
    /// <summary>
    /// Holds for pots and for hits separately; with two forces that makes at most 24 simulations
    /// for a shot.
    /// </summary>
    private const int TriedAims = 6;
    private const int LongestSteps = 20_000;
    /// <summary>
    /// Compared with the cosine of the angle between the cue ball's path and the ball's way to the
    /// pocket: 1 is straight, and 0.15 is about 81 degrees.
    /// </summary>
    private const float ThinnestCut = 0.15f;
    /// <summary>
    /// A pot with a scratch is worth 10 - 7 = 3, so the search goes on, and a single thaw at 4
    /// beats it. Two pots with a scratch make 13 and end it.
    /// </summary>
    private const float PotWorth = 10;
    private const float ThawWorth = 4;
    private const float ScratchCost = 7;

    private static readonly float[] _forces = [2.2f, 4];

    private BilliardPhysics? _copy;

    private LevelBalls balls => match.balls;
    private Vector2 cueBall => GetPlace(balls.cueBall);

    public Shot Choose()
    {
        var wanted = balls.objectBalls.Where(ball => !ball.pocketed && IsWanted(ball.physBallId)).ToList();
        var table = match.physics.SaveState();
        // Starts at the lowest value so that even a scratch replaces it. The default shot, without
        // force, comes back only if there was nothing to aim at.
        var (best, bestWorth) = (default(Shot), float.MinValue);
        var shots =
            from aim in FindPots(wanted).Take(TriedAims).Concat(FindHits(wanted).Take(TriedAims))
            from force in _forces
            select new Shot(CueAngles.FromDirection(aim - cueBall), force);
        // The query is lazy: FindHits isn't worked out if a pot succeeds first.
        foreach (var shot in shots)
        {
            var worth = Try(table, shot);
            if (worth >= PotWorth)
                return shot;
            if (worth > bestWorth)
                (best, bestWorth) = (shot, worth);
        }
        return best;
    }

    /// <summary>Where the cue ball must be at the contact, the easiest pot first.</summary>
    private IEnumerable<Vector2> FindPots(List<BilliardBall> wanted) =>
        from ball in wanted.Except(balls.frozenBalls)
        let toBall = match.physics.GetBallToBallDirectionsCone(balls.cueBall.physBallId, ball.physBallId, quelnum.One)
        where !toBall.collapsed
        from pocket in match.physics.activeTableConfig.pockets
        let toPocket = match.physics.GetBallToPocketDirectionsCone(ball.physBallId, pocket.id, quelnum.One)
        where !toPocket.collapsed
        let way = (Vector2)toPocket.GetMidDirection()
        let contact = GetPlace(ball) - way * 2 * ball.radius
        let cut = Vector2.Dot(Vector2.Normalize(contact - cueBall), way)
        where cut > ThinnestCut && toBall.IsInsideCone((QVector2)Vector2.Normalize(contact - cueBall))
        orderby (float)toPocket.GetConeAngle() * cut / Vector2.Distance(contact, cueBall) descending
        select contact;

    /// <summary>Where nothing can be potted, ice is broken or the balls are stirred: full hits, then half ones.</summary>
    private IEnumerable<Vector2> FindHits(List<BilliardBall> wanted) =>
        from ball in wanted
        let way = Vector2.Normalize(GetPlace(ball) - cueBall)
        from side in new[] { 0, 1, -1 }
        orderby balls.GetFreeze(ball) == 0, side != 0, Vector2.Distance(GetPlace(ball), cueBall)
        select GetPlace(ball) + new Vector2(-way.Y, way.X) * side * ball.radius;

    private float Try(byte[] table, Shot shot)
    {
        // True for the first trial too, when there is no copy yet; later only if the match has
        // changed to another table config.
        if (_copy?.activeTableConfig != match.physics.activeTableConfig)
        {
            _copy = new BilliardPhysics(match.context.physicsConfig, match.physics.activeTableConfig);
            _copy.SetResultsMask(ResultsMask.Events);
        }
        // Needed before each hit, as the previous trial has left the copy's balls elsewhere.
        _copy.LoadState(table);
        var maxForce = match.components.cueDeck.maxForce;
        // The force is passed as a share of the maximum, just as LevelBench.Shoot sets the cue
        // pull, so that the real shot repeats the trial.
        var hit = HitContext.Create(balls.cueBall.physBallId, (quelnum)shot.angle, (quelnum)shot.force / maxForce, QVector2.zero, maxForce, quelnum.Zero);
        _copy.Hit(hit.physBallId, hit.force, hit.hitDirection, hit.spin);
        var result = _copy.Simulate(LongestSteps);
        return (result.pocketEvents ?? []).Sum(fall => fall.ballId == hit.physBallId ? -ScratchCost : IsWanted(fall.ballId) ? PotWorth : 0)
            + (result.ballCollisionEvents ?? []).Sum(contact => contact.freezeChange is { } thaw && IsWanted(thaw.ballId) ? ThawWorth : 0);
    }

    /// <summary>
    /// A goal that is reached no longer counts, so its balls drop out of both the aims and the
    /// worth.
    /// </summary>
    private bool IsWanted(int ballId) => match.components.matchGoals.goals.Any(goal => !goal.IsGoalReached() && goal.Counts(balls.GetBallTargetKey(ballId)));

    private Vector2 GetPlace(BilliardBall ball) => (Vector2)balls.GetPosition(ball);
}
