/*
 * Turns a chosen hit into a timed series of inputs on the current billiard. Process first aims at
 * the invalid hit, if there is one, without shooting, and then aims at the valid one, pulls the
 * cue and hits. HumanizeAiming covers the thinking time, the pocket call, the placing of the cue
 * ball, the aim and the spin. Durations, errors and noise come from the config for the given
 * quickness, but each movement ends by setting its exact target, so the noise changes how the shot
 * looks and not where it goes. The coroutines must run in this order, since each reads the state
 * that the one before left.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Ai.Shots;
using Client.Core.Analytics;
using Common.Core.Helpers;
using Common.DataTypes;
using Common.Matchmaking.Configs.AiConfig;
using Orvex;
using QuarnMobile.MathHelpers;
using Quelnum;
using AimingType = Common.Matchmaking.Configs.AiConfig.AiHumanizerConfig.AimingType;

namespace Client.Core.Ai;

/// <summary>
/// Plays a decision as a person would: looks at the table, calls the pocket, places the cue ball, aims roughly and then
/// finely, pulls the cue back and lets go.
/// </summary>
public sealed class HumanizeProcessor(AiHumanizerConfig config, float quickness, float cueMaxForce, Curve forceControlScale)
{
    private const int NoiseSeedsRange = 10000;
    /// <summary>
    /// Compared with a squared distance, so it stands for a distance of 0.00001.
    /// </summary>
    private const float SamePlaceSquaredDistance = 1e-10f;
    /// <summary>
    /// An upper limit for the search in GetCuePull. With the present tolerance the search stops
    /// after five steps at the latest.
    /// </summary>
    private const int PullSearchSteps = 10;
    private const float PullTolerance = 0.05f;

    private static Billiard billiard => Billiard.instance;
    private static RandomNumbers random => Engine.current.random;
    private static float deltaTime => Engine.current.frame.deltaTime;
    /// <summary>
    /// May lie beyond a single turn, which is why AimCueToTarget moves its target into the cue's
    /// own turn.
    /// </summary>
    private static float cueAngle => (float)billiard.cueAngleModel.angle;

    /// <param name="calledPocket">Below 0 for none.</param>
    public IEnumerator Process(HitSelector.Result result, bool isBreak, int calledPocket)
    {
        // The bot aims at this hit as if it meant to play it, and then changes its mind: there is
        // no pull and no hit here.
        if (result.invalidHit is { } other)
            yield return HumanizeAiming(other, CueAngles.FromDirection(other.hitParameters.direction), isBreak, calledPocket);
        var hit = result.validHit;
        yield return HumanizeAiming(hit, result.targetAngle, isBreak, calledPocket);
        yield return Pause();
        // The deviation is added to the pull and not to the force, so its effect depends on the
        // force curve. The clamp keeps the sum in range: 0.97 with a deviation of 0.05 gives 1.
        yield return PullCue(Ranges.Clamp01(GetCuePull(hit.hitParameters.force) + result.pullDeviation));
        billiard.inputHitController.Hit();
    }

    private IEnumerator HumanizeAiming(Hit hit, float angle, bool isBreak, int calledPocket)
    {
        var path = hit.hitWay.path;
        // The first case that fits wins: a break counts as a break whatever its path, and a path
        // over a wall is hard even when it is short. The aiming type chosen here sets the times,
        // angles and noise of the aiming below.
        var (lookingTime, aimingType) = isBreak ? (config.GetTriangleBreakLookingTime(quickness, random), AimingType.Fast)
            : !hit.toPocketHit ? (config.GetToContactHitLookingTime(quickness, random), AimingType.Fast)
            : path.overWall ? (config.GetOverWallHitLookingTime(quickness, random), AimingType.Hard)
            : path.nodes.Count > 2 ? (config.GetLongPathHitLookingTime(quickness, random), AimingType.Hard)
            : (config.GetCommonHitLookingTime(quickness, random), AimingType.Common);
        if (calledPocket >= 0)
        {
            // The call takes a part of the looking time and does not add to it. With 2 seconds and
            // a part of 0.25, the pocket is called after 0.5 seconds and 1.5 seconds are left for
            // looking; only the pause between comes on top.
            var lookingForPocketTime = lookingTime * config.GetCallingPocketPartOfHitLookingTime(quickness);
            yield return new WaitSeconds(lookingForPocketTime);
            billiard.analyticsActionList.Add(new ChoosePocketMatchAction { pocketId = calledPocket });
            billiard.inputCallPocketController.CallPocket(calledPocket);
            yield return Pause();
            lookingTime -= lookingForPocketTime;
        }
        yield return new WaitSeconds(lookingTime);

        var cueBall = billiard.cueBallModel.ball!;
        var place = hit.hitWay.cueBallPosition;
        // The ball is moved only if the rules of the moment allow dragging and it isn't already in
        // place. This comes before aiming, because the direction to the target ball depends on
        // where the cue ball lies.
        if (cueBall.drag != BallDrags.NoDragging
            && Vector2.DistanceSquared(GetPosition(cueBall.physBallId), place) >= SamePlaceSquaredDistance)
        {
            yield return DragCueBall(cueBall.physBallId, place);
            yield return Pause();
        }

        // Null if the path is empty or starts with something other than a ball; then there is
        // nothing to tap and the cue is turned by hand.
        int? targetBallId = path.nodes is [HitPathBallNode ball, ..] ? ball.ballId : null;
        yield return AimCueToTarget(aimingType, angle, targetBallId, isCrude: !hit.toPocketHit);
        billiard.inputSpinPositionController.Set((QVector2)hit.hitParameters.hitPosition);
    }

    /// <summary>
    /// Brings the cue to the angle in up to four stages: a tap, a crude turn, several fine tries
    /// and a last exact turn. Stages that are not needed are left out.
    /// </summary>
    private IEnumerator AimCueToTarget(AimingType type, float angle, int? targetBallId, bool isCrude)
    {
        // in the same turn as the cue is now
        var target = angle - CueAngles.Repeat(cueAngle) + cueAngle;
        // A hit that isn't meant to pot gets a single turn straight to the target, without tries
        // or errors.
        if (isCrude)
        {
            yield return AimCue(target, config.GetCrudeAimingTime(quickness, type, random), type);
            yield break;
        }

        var crudeAngle = config.GetCrudeAngle(quickness, type);
        if (targetBallId is { } ballId)
            yield return TryAimByTap(ballId);
        // Measured after the tap, so a tap that brought the cue close enough saves the crude turn.
        if (MathF.Abs(CueAngles.GetDifference(cueAngle, target)) > crudeAngle)
        {
            yield return AimCue(target + random.Range(-crudeAngle, crudeAngle), config.GetCrudeAimingTime(quickness, type, random), type);
            yield return new WaitSeconds(config.GetDelayBetweenTries(quickness, type, random));
        }

        // The error is drawn between two bounds, and each draw moves the bound on its own side.
        // With a fine angle of 2, a draw of 1.2 leaves -2 to 1.2, and a next draw of -0.5 leaves
        // -0.5 to 1.2. So a later try on the same side can't be further off than an earlier one.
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
            yield return new WaitSeconds(config.GetDelayBetweenTries(quickness, type, random));
        }
        // The tries end with an error, so this turn is what makes the shot accurate. It also runs
        // when the count of tries is zero.
        yield return AimCue(target, config.GetFineAimingTime(quickness, type, random), type);
    }

    /// <summary>As if the ball were tapped: the cue turns to it by itself.</summary>
    private IEnumerator TryAimByTap(int ballId)
    {
        var toBall = GetPosition(ballId) - GetPosition(billiard.cueBallModel.ball!.physBallId);
        var direction = (Vector2)billiard.cueAngleModel.direction;
        // The chance depends on the angle between the cue and the ball. With a probability of 0.3,
        // a draw of 0.2 taps and a draw of 0.45 leaves the cue as it is.
        if (random.value >= config.GetAimByTapOnBallProbability(quickness, VectorUtilities.Angle(toBall, direction)))
            yield break;

        // The turn is started before the click is reported. It may still be going on when the
        // delay is over; the next SetCueAngle asks for it to stop.
        billiard.autoChangeCueAngleController.StartAngleAutoChanging((quelnum)CueAngles.GetTurn(direction, toBall));
        billiard.inputPointerClickController.BallAimClick(ballId);
        yield return new WaitSeconds(config.GetDelayAfterAimByTap(quickness));
    }

    /// <summary>
    /// Turns the cue to the target over the duration in seconds, along the config's curve. It logs
    /// one action for the whole turn, not one per frame.
    /// </summary>
    private IEnumerator AimCue(float target, float duration, AimingType type)
    {
        billiard.analyticsActionList.Add(new FieldAimingMatchAction());
        var seed = GetNoiseSeed();
        var start = cueAngle;
        // With a duration of zero or less the loop is skipped, so there is no division by zero and
        // the cue goes straight to the target.
        for (var timeLeft = duration; timeLeft > 0; timeLeft -= deltaTime)
        {
            // Runs from 0 towards 1: with a duration of 0.5 and 0.2 left, it is 0.6.
            var progress = 1 - timeLeft / duration;
            var angle = start + CueAngles.GetDifference(start, target)
                * Ranges.Clamp01(config.GetAimingInterpolationTime(quickness, type, progress));
            var noise = config.GetAimingNoise(quickness, type, seed, timeLeft, progress);
            // Noise holds the cue back towards where it is now. With a planned angle of 10, the
            // cue at 8 and a noise of 0.5, the cue goes to 9; a noise of 0 gives the planned
            // angle.
            SetCueAngle(angle + CueAngles.GetDifference(angle, cueAngle) * noise);
            yield return null;
        }
        // The loop ends before progress reaches 1, so the exact target has to be set here.
        SetCueAngle(target);
        // Waits for an automatic turn to end, so that it can't move the cue after the caller goes
        // on.
        while (billiard.autoChangeCueAngleModel.isActive)
            yield return null;

        static void SetCueAngle(float angle) => billiard.inputCueAngleController.SetCueAngle((quelnum)angle, stopAngleAutoChanging: true);
    }

    private IEnumerator DragCueBall(int cueBallId, Vector2 target)
    {
        var drag = billiard.inputBallDragController;
        var seeds = new Vector2(GetNoiseSeed(), GetNoiseSeed());
        // Read once before the drag, since the ball's own position changes while it is dragged.
        var start = GetPosition(cueBallId);
        drag.StartDrag(cueBallId);
        var duration = config.GetBallDraggingTime(quickness, random);
        for (var timeLeft = duration; timeLeft > 0; timeLeft -= deltaTime)
        {
            var progress = 1 - timeLeft / duration;
            var position = Vector2.Lerp(start, target, Ranges.Clamp01(config.GetBallDraggingInterpolationTime(quickness, progress)));
            drag.Drag((QVector2)(position + config.GetBallDraggingNoise(quickness, seeds, timeLeft, progress)));
            yield return null;
        }
        // Drops the ball on the target itself, without noise, because the angle of the hit was
        // chosen for that place.
        drag.EndDrag((QVector2)target);
    }

    private IEnumerator PullCue(float target)
    {
        billiard.analyticsActionList.Add(new StartAttemptMatchAction());
        var seed = GetNoiseSeed();
        var start = billiard.cuePullModel.cuePullValue;
        var duration = config.GetCuePullingTime(quickness, random);
        for (var timeLeft = duration; timeLeft > 0; timeLeft -= deltaTime)
        {
            var progress = 1 - timeLeft / duration;
            var pull = Ranges.Lerp(start, target, config.GetCuePullInterpolationTime(quickness, progress));
            var noise = config.GetCuePullingNoise(quickness, seed, timeLeft, progress);
            // Noise is scaled by the step from the current pull, so it fades as the cue slows
            // down. With a planned pull of 0.5, a current one of 0.4 and a noise of 0.5, the pull
            // is 0.55.
            SetCuePull(pull + (pull - billiard.cuePullModel.cuePullValue) * noise);
            yield return null;
        }
        SetCuePull(target);

        static void SetCuePull(float pull) =>
            billiard.inputCuePullController.Set(pull, (quelnum)billiard.cueDeckModel.GetNormalizedForce(pull));
    }

    /// <summary>The least pull that gives more than this force.</summary>
    private float GetCuePull(float force)
    {
        // The curve works on a share of the cue's greatest force, so cueMaxForce must be above
        // zero. At a share of 1 or more, a full pull is the best the cue can do.
        var normalizedForce = force / cueMaxForce;
        if (normalizedForce >= 1)
            return 1;

        // Halves the range between low and high, which only works if the curve rises with the
        // pull. For a curve that returns the pull itself and a share of 0.3, it tries 1, 0.5,
        // 0.25, 0.375 and 0.3125, and returns 0.3125.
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
        // The upper end is returned so that the shot is not too weak: unless it is still 1, it was
        // tested and gave more than the force asked for.
        return high;
    }

    private static Vector2 GetPosition(int ballId) => (Vector2)billiard.physics.GetPosition(ballId);

    private static int GetNoiseSeed() => random.Range(-NoiseSeedsRange, NoiseSeedsRange);

    /// <summary>
    /// Draws a new time at each call, so the pauses within one shot differ.
    /// </summary>
    private WaitSeconds Pause() => new(config.GetTimeBetweenActions(quickness, random));
}
