/*
 * Predicts a chain of straight lines: the current ball is cast until it meets something, and when
 * that is a ball, this one becomes the current ball for the next line. SetCurrentBallsState has to
 * come first; then GetPredict follows a fresh shot, or GetGuidedPredict keeps to the balls of an
 * earlier chain. Both fill _predictBalls and _currentBall through PreparePredictSimulationCache
 * and change them from line to line, so one instance can serve only one prediction at a time.
 */
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Billiard.Physics.Prediction;

/// <summary>
/// The aiming lines: the struck ball's way to its first contact, the way of the ball that it strikes, and so on. Balls
/// are cast along straight lines; nothing on the table moves.
/// </summary>
public sealed partial class PredictCalculator
{
    private struct PredictBall
    {
        public int externalId;
        public QVector2 position;
        public quelnum radius;
        public bool isFrozen;
    }

    /// <summary>
    /// linearVelocity and angularVelocity hold the real motion, which may be zero; predictDirection
    /// is the way along which lines are cast, whatever the speed.
    /// </summary>
    private struct CurrentPredictBall
    {
        public int externalId;
        public QVector2 position;
        public quelnum radius;
        public QVector2 linearVelocity;
        public QVector3 angularVelocity;
        public QVector2 predictDirection;

        // speed that an object ball gets for each unit of the striking ball's
        public quelnum predictLength;
    }

    private readonly World _world;
    private readonly List<PredictBall> _predictBalls = new(16);
    private readonly List<PredictResults.BallPredict> _predictResultsBuffer = [];
    private readonly List<PredictGuidedResults.BallPredict> _guidedPredictResultsBuffer = [];
    private readonly BilliardPhysicsConfig _physicsConfig;
    private PredictCalculationConfig _predictConfig;
    private Dictionary<int, Ball> _ballsByExternalId = [];
    private List<Ball> _phyBalls = [];
    private CurrentPredictBall _currentBall;

    private static quelnum rightAngle => (quelnum)90f;

    public PredictCalculator(BilliardPhysicsConfig physicsConfig, World world)
    {
        _physicsConfig = physicsConfig;
        _world = world;
    }

    public void SetCurrentBallsState(List<Ball> phyBalls, Dictionary<int, Ball> ballsByExternalId)
    {
        // Only references are kept, so later changes to the list and the dictionary show in the
        // next prediction. Both must hold the same balls: the hit ball is looked up in the
        // dictionary, the others come from the list.
        _phyBalls = phyBalls;
        _ballsByExternalId = ballsByExternalId;
    }

    /// <param name="direction">A unit vector.</param>
    /// <param name="hitPosition">The struck point of the ball's face, as for a hit.</param>
    /// <param name="hitSpeed">Zero asks for the lines alone: no ball covers any of its line then.</param>
    public PredictResults GetPredict(
        PredictCalculationConfig predictConfig, int externalBallId, QVector2 direction, QVector2 hitPosition, quelnum hitSpeed)
    {
        _predictConfig = predictConfig;
        PreparePredictSimulationCache(externalBallId, direction, hitPosition, hitSpeed);
        _predictResultsBuffer.Clear();

        // A negative deep gives no lines at all. With deep = 1 there are up to two lines, and if
        // the second also strikes a ball, continues stays true and that ball, now _currentBall,
        // gets the accuracy line.
        var continues = predictConfig.deep >= 0;
        for (var i = 0; i <= predictConfig.deep && continues; i++)
            continues = PredictSegment();

        return new PredictResults
        {
            ballPredicts = _predictResultsBuffer,
            hasNextBallAccuracyPredict = continues,
            nextBallAccuracyPredict = continues ? GetAccuracyPredict(direction) : default,
        };
    }

    /// <summary>
    /// Follows the balls that an earlier prediction reached along another direction. Where the line misses the next of
    /// them, it goes on from that ball all the same.
    /// </summary>
    public PredictGuidedResults GetGuidedPredict(
        PredictCalculationConfig predictConfig, IReadOnlyList<PredictGuide> ballsGuide, QVector2 direction)
    {
        _predictConfig = predictConfig;
        // The guide needs at least one entry, and its first is the ball that is hit. The speed is
        // zero because only the lines are wanted here.
        PreparePredictSimulationCache(ballsGuide[0].ballId, direction, default, quelnum.Zero);
        _guidedPredictResultsBuffer.Clear();

        var continues = true;
        var corrected = false;
        for (var i = 0; i < ballsGuide.Count && i <= predictConfig.deep && continues; i++)
        {
            var guide = ballsGuide[i];
            var (position, lineDirection) = (_currentBall.position, _currentBall.predictDirection);
            var collision = GetNextCollision();
            // The line keeps its earlier length, and the percentage shows how much of it is still
            // free: a guide of 10 with a contact at 4 gives 0.4. Lines that follow a correction
            // show zero.
            _guidedPredictResultsBuffer.Add(new PredictGuidedResults.BallPredict
            {
                startPosition = position,
                endPosition = position + lineDirection * guide.reachedDistance,
                reachedDistancePercent = corrected
                    ? quelnum.Zero
                    : GetPercent(QMath.Min(guide.reachedDistance, collision.distance), guide.reachedDistance),
            });

            if (i + 1 < ballsGuide.Count && !IsBall(collision, ballsGuide[i + 1].ballId))
            {
                // The current line is already added, so it keeps its percentage. The cast is
                // repeated against the wanted ball alone, past whatever stands before it, so a
                // contact can end the chain only at the last guide.
                corrected = true;
                var bodyIndex = GetBallBodyIndexByBallId(ballsGuide[i + 1].ballId);
                if (!MeetsBall(bodyIndex, out var distance))
                {
                    ContinueFromMissedBall(bodyIndex);
                    continue;
                }
                collision = GetCollision(PredictCollision.BodyType.Ball, bodyIndex, default, distance);
            }
            continues = CalculateCollision(collision, reached: false, out _, out var nextBall);
            GoOnWith(collision, nextBall);
        }
        return new PredictGuidedResults { ballPredicts = _guidedPredictResultsBuffer };
    }

    private void PreparePredictSimulationCache(int externalBallId, QVector2 direction, QVector2 hitPosition, quelnum hitSpeed)
    {
        _predictBalls.Clear();
        // An unknown id throws here, as does a prediction before SetCurrentBallsState.
        var hitBall = _ballsByExternalId[externalBallId];
        foreach (var ball in _phyBalls)
            if (ball.externalId != externalBallId && !ball.pocketed)
                _predictBalls.Add(new PredictBall
                {
                    externalId = ball.externalId,
                    position = ball.position,
                    radius = ball.radius,
                    isFrozen = ball.freeze > 0,
                });

        _currentBall = new CurrentPredictBall
        {
            externalId = externalBallId,
            position = hitBall.position,
            radius = hitBall.radius,
            linearVelocity = QVector2.Normalize(direction) * hitSpeed,
            angularVelocity = BilliardPhysics.GetHitSpin(hitBall.radius, hitSpeed, direction, hitPosition),
            predictDirection = direction,
            predictLength = quelnum.One,
        };
    }

    /// <summary>Adds the current ball's line and passes on to the ball that it strikes; false when the chain ends.</summary>
    private bool PredictSegment()
    {
        var start = _currentBall.position;
        var collision = GetNextCollision();
        // MoveCurrentBall comes first, since CalculateCollision reads the position and velocity
        // that it leaves. GoOnWith comes last, since it removes the struck ball to which
        // collision.bodyIndex points.
        var percent = MoveCurrentBall(collision.distance, out var reached);
        var continues = CalculateCollision(collision, reached, out var bounceDirection, out var nextBall);
        _predictResultsBuffer.Add(new PredictResults.BallPredict
        {
            ballId = _currentBall.externalId,
            radius = _currentBall.radius,
            startPosition = start,
            endPosition = collision.ballPosition,
            reachedDistancePercent = percent,
            bounceDirection = bounceDirection,
            bounceLength = GetBounceLength(collision, collision.ballPosition - start, bounceDirection, nextBall.predictDirection),
        });
        GoOnWith(collision, nextBall);
        return continues;
    }

    private PredictResults.AccuracyPredict GetAccuracyPredict(QVector2 aimDirection)
    {
        var start = _currentBall.position;
        // Straightness is the opposite of the cut: a ball that leaves along the aim gets the
        // longest line, one at 45 degrees the middle of the range, and one at 90 degrees or more
        // the shortest.
        var straightness = quelnum.One - GetCut(aimDirection, _currentBall.predictDirection);
        var length = Interpolate(_predictConfig.accuracyPredictLengthRange, straightness);
        return new PredictResults.AccuracyPredict
        {
            ballId = _currentBall.externalId,
            startPosition = start,
            endPosition = start + _currentBall.predictDirection * length,
            reachedDistancePercent = MoveCurrentBall(length, out _),
        };
    }

    /// <summary>Lets the current ball run along its line; gives how much of the distance it covers.</summary>
    private quelnum MoveCurrentBall(quelnum distance, out bool reached)
    {
        reached = false;
        if (_currentBall.linearVelocity == Utilities.zeroVector)
            return quelnum.Zero;

        // Position, velocity and spin are overwritten even when the ball stops short, so a caller
        // that needs the start must save it before.
        reached = Utilities.MoveBallToDistance(
            _physicsConfig, distance, _currentBall.radius,
            _currentBall.position, _currentBall.linearVelocity, _currentBall.angularVelocity,
            out _currentBall.position, out _currentBall.linearVelocity, out _currentBall.angularVelocity, out var reachedDistance);
        return reached ? quelnum.One : GetPercent(reachedDistance, distance);
    }

    private void GoOnWith(in PredictCollision collision, in CurrentPredictBall nextBall)
    {
        // The struck ball is about to become the current one and must not meet itself. The ball
        // that struck it is not put back, so later lines do not meet it either.
        if (collision.bodyType == PredictCollision.BodyType.Ball)
            _predictBalls.RemoveAt(collision.bodyIndex);
        _currentBall = nextBall;
    }

    // the line goes on across the missed one, on the ball's side
    private void ContinueFromMissedBall(int bodyIndex)
    {
        var ball = _predictBalls[bodyIndex];
        // A ball that is barely grazed leaves at a right angle to the line, so the missed ball is
        // sent off that way, as if by the thinnest cut. It gets no velocity.
        var across = Utilities.Perpendicular(_currentBall.predictDirection);
        var isOnLeft = QVector2.Dot(ball.position - _currentBall.position, across) >= quelnum.Zero;
        _predictBalls.RemoveAt(bodyIndex);
        _currentBall = new CurrentPredictBall
        {
            externalId = ball.externalId,
            position = ball.position,
            radius = ball.radius,
            predictDirection = isOnLeft ? across : -across,
            predictLength = quelnum.One,
        };
    }

    /// <summary>
    /// For walls and pockets bodyIndex counts in another list, so the type has to be tested first.
    /// </summary>
    private bool IsBall(in PredictCollision collision, int ballId) =>
        collision.bodyType == PredictCollision.BodyType.Ball && _predictBalls[collision.bodyIndex].externalId == ballId;

    private int GetBallBodyIndexByBallId(int ballId)
    {
        // A ball that is not in the list gives -1, at which the list's indexer throws. Each guide
        // must therefore name a ball that is still in play and not yet passed by the chain.
        for (var i = 0; i < _predictBalls.Count; i++)
            if (_predictBalls[i].externalId == ballId)
                return i;
        return -1;
    }

    private static quelnum GetPercent(quelnum covered, quelnum distance) =>
        distance > quelnum.Zero ? covered / distance : quelnum.Zero;

    /// <summary>0 for a ball that leaves straight on, 1 for one that leaves at a right angle or more.</summary>
    private static quelnum GetCut(QVector2 before, QVector2 after)
    {
        // The angle is in degrees and loses its side: 45 to the left or right gives 0.5, and 120
        // is capped at 90 and gives 1.
        var angle = quelnum.Abs(Utilities.SignedAngle(before, after));
        return QMath.Max(quelnum.Zero, QMath.Min(rightAngle, angle)) / rightAngle;
    }

    private static quelnum Interpolate(Range<quelnum> range, quelnum t) => range.min + (range.max - range.min) * t;
}
