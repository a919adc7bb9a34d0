/*
 * Moves a hand, with or without a ball in it, between the table and places beyond the screen's
 * sides. Prepare stores those places and must run before the hand is put on the right or sent out
 * to the left. Each move runs as a procedure over several frames and reports its end through the
 * AsyncOperation it returns.
 */
using System.Collections;
using System.Numerics;
using Orvex;
using QuarnMobile.AsyncOperation;

namespace Common.Core.BilliardBall;

/// <summary>Carries balls onto the table and off it.</summary>
public sealed partial class BallMovingHand : KelvoBehavior
{
    private const float Arrived = 0.001f;

    private readonly float _handAppearDuration = 0.45f;
    private readonly Curve _handAppearAnimationCurve = new(new CurveKey(0, 0, 0, 3), new CurveKey(1, 1));
    private readonly float _handDisappearDuration = 0.35f;
    private readonly Curve _handDisappearAnimationCurve = new(new CurveKey(0, 0), new CurveKey(1, 1, 2, 2));
    private readonly float _outOfScreenOffset = 0.15f;

    private BallView _ballView = null!;
    private SceneObject _openedHand = null!;
    private SceneObject _closedHand = null!;
    private Vector3 _leftOutOfScreenPosition;
    private Vector3 _rightOutOfScreenPosition;

    public void Prepare(Vector3 leftScreenPosition, Vector3 rightScreenPosition)
    {
        _leftOutOfScreenPosition = leftScreenPosition - new Vector3(_outOfScreenOffset, 0, 0);
        _rightOutOfScreenPosition = rightScreenPosition + new Vector3(_outOfScreenOffset, 0, 0);
    }

    public void SetBallRadius(float radius) => _ballView.SetRadius(radius);

    public void SetBallTexture(int texture) => _ballView.SetTexture(texture);

    public void EmptyHand() => SetFull(false);

    public void PlaceBallInHand() => SetFull(true);

    /// <param name="coordinateY">Up the table.</param>
    public void PrepareHandPositionOutOfScreenOnRightSide(float coordinateY)
        => transform.position = _rightOutOfScreenPosition with { Z = coordinateY };

    /// <summary>
    /// The position lies in the table's plane, so its Y becomes the scene's Z; the hand keeps its
    /// height.
    /// </summary>
    public AsyncOperation MoveHandToPosition(Vector2 position)
        => Move(new Vector3(position.X, transform.position.Y, position.Y), _handAppearDuration, _handAppearAnimationCurve);

    public AsyncOperation MoveHandOutOfScreenLeft()
        => Move(transform.position with { X = _leftOutOfScreenPosition.X }, _handDisappearDuration, _handDisappearAnimationCurve);

    private void SetFull(bool isFull)
    {
        _openedHand.SetActive(!isFull);
        _closedHand.SetActive(isFull);
        // The ball is seen only in the closed hand; opening the hand hides it.
        _ballView.sceneObject.SetActive(isFull);
    }

    /// <summary>
    /// Returns at once, while the procedure goes on. Let one move finish before the next begins, as
    /// each writes the same position.
    /// </summary>
    private AsyncOperation Move(Vector3 target, float duration, Curve curve)
    {
        var operation = new AsyncOperation();
        StartProcedure(Move(target, duration, curve, operation));
        return operation;
    }

    private IEnumerator Move(Vector3 target, float duration, Curve curve, AsyncOperation operation)
    {
        var start = transform.position;
        // Distance ends the loop, not time: a hand already within 0.001 of the target finishes
        // without being moved. For a duration of 0.45, the curve is read at 0.5 after 0.225
        // seconds.
        for (var elapsed = 0f; Vector3.Distance(transform.position, target) >= Arrived; elapsed += frame.deltaTime)
        {
            // Interpolates from the fixed start rather than the present position, so the curve
            // alone shapes the motion. The clamp cuts off values with which the hand would
            // overshoot.
            transform.position = Vector3.Lerp(start, target, Math.Clamp(curve.Evaluate(elapsed / duration), 0, 1));
            yield return null;
        }
        operation.SetFinished();
    }
}
