/*
 * Turns a chosen hit into a timed sequence of hand actions. Process yields nested enumerators, and
 * whatever runs it has to finish each one before resuming, or the cue would be released before it
 * is aimed and pulled. HumanizeAiming picks the tempo and does everything up to the spin, and
 * AimCueToTarget closes in on the angle in several tries. The motions are lazy series built over
 * GetSteps; those of the cue read its current state between values, so each value has to be
 * applied before the next is drawn.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Ai.Shots;
using Common.Core.Helpers;
using Common.Matchmaking.Configs.AiConfig;
using Orvex;
using QuarnMobile.MathHelpers;
using AimingType = Common.Matchmaking.Configs.AiConfig.AiHumanizerConfig.AimingType;

namespace Client.Core.Ai;

/// <summary>
/// Plays a decision as a person would: looks at the table, calls the pocket, places the cue ball, aims roughly and then
/// finely, pulls the cue back and lets go.
/// </summary>
public sealed class HumanizeProcessor(
    IBotHands hands, RandomNumbers random, AiHumanizerConfig config, float quickness, float cueMaxForce, Curve forceControlScale)
{
    private const int NoiseSeedsRange = 10000;
    /// <summary>
    /// Squared, so it stands for a distance of 0.00001; a cue ball nearer than that to its place is
    /// not dragged.
    /// </summary>
    private const float SamePlaceSquaredDistance = 1e-10f;
    private const int PullSearchSteps = 10;
    private const float PullTolerance = 0.05f;

    /// <summary>
    /// Read anew from the hands at each use, so it follows the cue while a motion is still running.
    /// </summary>
    private float cueAngle => hands.cueAngle;

    public IEnumerator Process(HitSelector.Result result, bool isBreak, int? calledPocket)
    {
        // An invalid hit is only aimed at, never played: the cue goes there first, and the valid
        // hit is then aimed from wherever that left it.
        if (result.invalidHit is { } other)
            yield return HumanizeAiming(other, CueAngles.FromDirection(other.hitParameters.direction), isBreak, calledPocket);
        var hit = result.validHit;
        yield return HumanizeAiming(hit, result.targetAngle, isBreak, calledPocket);
        yield return Pause();
        // The deviation is added to the pull, not to the force, and the clamp keeps the sum
        // between 0 and 1 when it would overshoot either end.
        yield return hands.PullCue(GetPulls(Ranges.Clamp01(GetCuePull(hit.hitParameters.force) + result.pullDeviation)));
        hands.Hit();
    }

    private IEnumerator HumanizeAiming(Hit hit, float angle, bool isBreak, int? calledPocket)
    {
        var path = hit.hitWay.path;
        // The first case that fits wins, so a break is fast whatever its path. The nodes leave out
        // the cue ball: ball and pocket make two and count as common, while ball, ball and pocket
        // make three and count as hard.
        var (lookingTime, aimingType) = isBreak ? (config.GetTriangleBreakLookingTime(quickness, random), AimingType.Fast)
            : !hit.toPocketHit ? (config.GetToContactHitLookingTime(quickness, random), AimingType.Fast)
            : path.overWall ? (config.GetOverWallHitLookingTime(quickness, random), AimingType.Hard)
            : path.nodes.Count > 2 ? (config.GetLongPathHitLookingTime(quickness, random), AimingType.Hard)
            : (config.GetCommonHitLookingTime(quickness, random), AimingType.Common);
        if (calledPocket is { } pocketId)
        {
            // Calling the pocket takes its share out of the looking time instead of adding to it.
            // With 2 seconds and a share of 0.3, the pocket is called after 0.6 and 1.4 remain for
            // the second wait; only the pause between comes on top.
            var lookingForPocketTime = lookingTime * config.GetCallingPocketPartOfHitLookingTime(quickness);
            yield return hands.Wait(lookingForPocketTime);
            hands.CallPocket(pocketId);
            yield return Pause();
            lookingTime -= lookingForPocketTime;
        }
        yield return hands.Wait(lookingTime);

        var place = hit.hitWay.cueBallPosition;
        // The ball has to be in place before aiming starts, because the angle was worked out from
        // that position and the tap below measures its direction from the cue ball.
        if (hands.hasBallInHand && Vector2.DistanceSquared(hands.GetPosition(hands.cueBallId), place) >= SamePlaceSquaredDistance)
        {
            yield return hands.DragCueBall(GetBallPositions(place));
            yield return Pause();
        }

        // Only a ball that comes first on the path can be tapped; when a cushion comes first or
        // the path is empty, this stays null.
        int? targetBallId = path.nodes is [HitPathBallNode ball, ..] ? ball.ballId : null;
        yield return AimCueToTarget(aimingType, angle, targetBallId, isCrude: !hit.toPocketHit);
        yield return hands.SetSpin(hit.hitParameters.hitPosition);
    }

    private IEnumerator AimCueToTarget(AimingType type, float angle, int? targetBallId, bool isCrude)
    {
        // in the same turn as the cue is now
        var target = angle - CueAngles.Repeat(cueAngle) + cueAngle;
        // A hit that isn't meant for a pocket gets one motion straight to the target, with no tap
        // and no corrections.
        if (isCrude)
        {
            yield return AimCue(target, config.GetCrudeAimingTime(quickness, type, random), type);
            yield break;
        }

        var crudeAngle = config.GetCrudeAngle(quickness, type);
        if (targetBallId is { } ballId)
            yield return TryAimByTap(ballId);
        // Measured after the tap, which may already have brought the cue close enough to go
        // straight to the fine tries.
        if (MathF.Abs(CueAngles.GetDifference(cueAngle, target)) > crudeAngle)
        {
            yield return AimCue(target + random.Range(-crudeAngle, crudeAngle), config.GetCrudeAimingTime(quickness, type, random), type);
            yield return hands.Wait(config.GetDelayBetweenTries(quickness, type, random));
        }

        // The error range starts even on both sides, and each try pulls in the side it fell on.
        // From -2 to 2, an error of 0.5 leaves -2 to 0.5, and a following -1 leaves -1 to 0.5.
        var upperError = config.GetFineAngle(quickness, type);
        var lowerError = -upperError;
        for (var tries = config.GetFineAttemptsCount(quickness, type, random); tries >= 1; tries--)
        {
            if (Floats.IsZero(CueAngles.GetDifference(cueAngle, target)))
                yield break;
            // from each side it only gets better
            var error = random.Range(lowerError, upperError);
            if (error >= 0)
                upperError = error;
            else
                lowerError = error;
            yield return AimCue(target + error, config.GetFineAimingTime(quickness, type, random), type);
            yield return hands.Wait(config.GetDelayBetweenTries(quickness, type, random));
        }
        // The tries end with some error left, so a last motion brings the cue onto the exact
        // target.
        yield return AimCue(target, config.GetFineAimingTime(quickness, type, random), type);
    }

    /// <summary>As if the ball were clicked: the cue turns to it by itself.</summary>
    private IEnumerator TryAimByTap(int ballId)
    {
        var toBall = hands.GetPosition(ballId) - hands.GetPosition(hands.cueBallId);
        // Signed, so that the click knows which way to turn; the probability depends only on its
        // size.
        var turn = CueAngles.GetDifference(cueAngle, CueAngles.FromDirection(toBall));
        if (random.value >= config.GetAimByTapOnBallProbability(quickness, MathF.Abs(turn)))
            yield break;

        yield return hands.ClickBall(ballId, turn);
        yield return hands.Wait(config.GetDelayAfterAimByTap(quickness));
    }

    private IEnumerator AimCue(float target, float duration, AimingType type) => hands.TurnCue(GetAngles(target, duration, type));

    private IEnumerable<float> GetAngles(float target, float duration, AimingType type)
    {
        var seed = GetNoiseSeed();
        var start = cueAngle;
        // Taken as a difference of angles, so adding it to the start leads to the target's
        // direction without the extra whole turns.
        var turn = CueAngles.GetDifference(start, target);
        foreach (var (timeLeft, progress) in GetSteps(duration))
        {
            var angle = start + turn * Ranges.Clamp01(config.GetAimingInterpolationTime(quickness, type, progress));
            var noise = config.GetAimingNoise(quickness, type, seed, timeLeft, progress);
            // The noise draws the value back towards where the cue is now: 0 gives the planned
            // angle, 1 would leave the cue where it stands.
            yield return angle + CueAngles.GetDifference(angle, cueAngle) * noise;
        }
        // not the target itself, which may be a whole turn away: a watcher would see the cue spin round
        yield return start + turn;
    }

    private IEnumerable<Vector2> GetBallPositions(Vector2 target)
    {
        // One seed for each coordinate, drawn once and kept for the whole drag.
        var seeds = new Vector2(GetNoiseSeed(), GetNoiseSeed());
        var start = hands.GetPosition(hands.cueBallId);
        foreach (var (timeLeft, progress) in GetSteps(config.GetBallDraggingTime(quickness, random)))
        {
            var position = Vector2.Lerp(start, target, Ranges.Clamp01(config.GetBallDraggingInterpolationTime(quickness, progress)));
            yield return position + config.GetBallDraggingNoise(quickness, seeds, timeLeft, progress);
        }
        // The steps carry noise and stop short of full progress, so the exact place is given
        // separately as the value that stays.
        yield return target;
    }

    private IEnumerable<float> GetPulls(float target)
    {
        var seed = GetNoiseSeed();
        var start = hands.cuePull;
        foreach (var (timeLeft, progress) in GetSteps(config.GetCuePullingTime(quickness, random)))
        {
            var pull = Ranges.Lerp(start, target, config.GetCuePullInterpolationTime(quickness, progress));
            // Here the noise pushes away from the current pull, so the result can leave the range
            // and is clamped.
            yield return Ranges.Clamp01(pull + (pull - hands.cuePull) * config.GetCuePullingNoise(quickness, seed, timeLeft, progress));
        }
        yield return target;
    }

    private IEnumerable<(float timeLeft, float progress)> GetSteps(float duration)
    {
        // Progress starts at 0 and never reaches 1: a duration of 0.1 with steps of 0.04 gives 0,
        // 0.4 and 0.8. A duration of zero or less gives no steps, and the motion is then just the
        // final value its caller adds.
        for (var timeLeft = duration; timeLeft > 0; timeLeft -= hands.deltaTime)
            yield return (timeLeft, 1 - timeLeft / duration);
    }

    /// <summary>The least pull that gives more than this force.</summary>
    private float GetCuePull(float force)
    {
        var normalizedForce = force / cueMaxForce;
        // Also catches an infinite force, which becomes a full pull.
        if (normalizedForce >= 1)
            return 1;

        // Halves the range, relying on a curve that rises with the pull. The tested pulls move by
        // 0.5, 0.25, 0.125 and 0.0625; the next move, 0.03125, is under the tolerance and ends the
        // search.
        var (low, high) = (0f, 1f);
        var pull = 1f;
        for (var step = 0; step < PullSearchSteps; step++)
        {
            if (normalizedForce < forceControlScale.Evaluate(pull))
                high = pull;
            else
                low = pull;
            var next = (low + high) / 2;
            if (MathF.Abs(next - pull) < PullTolerance)
                break;
            pull = next;
        }
        // The upper end, not the middle, so the shot comes out slightly too strong rather than too
        // weak.
        return high;
    }

    private int GetNoiseSeed() => random.Range(-NoiseSeedsRange, NoiseSeedsRange);

    private IEnumerator Pause() => hands.Wait(config.GetTimeBetweenActions(quickness, random));
}
