/*
 * Carries out a bot's moves through the input controllers of the billiard it is given, and reads
 * the state of the table back from the same billiard. Longer moves are coroutines that take a
 * sequence of values and apply one per frame through Move. The caller decides how the values run
 * and has to step the coroutine until it ends, or the move stops halfway.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Analytics;
using Common.DataTypes;
using Orvex;
using Quelnum;

namespace Client.Core.Ai;

/// <summary>Moves the same controls as a person does, a step each frame.</summary>
internal sealed class BotHands(Billiard billiard) : IBotHands
{
    public float deltaTime => Engine.current.frame.deltaTime;
    public float cueAngle => (float)billiard.cueAngleModel.angle;
    public float cuePull => billiard.cuePullModel.cuePullValue;
    /// <summary>
    /// Needs a cue ball to be set in the model, as does hasBallInHand.
    /// </summary>
    public int cueBallId => billiard.cueBallModel.ball!.physBallId;
    public bool hasBallInHand => billiard.cueBallModel.ball!.drag != BallDrags.NoDragging;

    public Vector2 GetPosition(int ballId) => (Vector2)billiard.physics.GetPosition(ballId);

    public IEnumerator Wait(float seconds)
    {
        yield return new WaitSeconds(seconds);
    }

    public void CallPocket(int pocketId)
    {
        billiard.analyticsActionList.Add(new ChoosePocketMatchAction { pocketId = pocketId });
        billiard.inputCallPocketController.CallPocket(pocketId);
    }

    /// <summary>
    /// As an iterator it does nothing until it is first stepped; then the turn and the click happen
    /// together, within one frame.
    /// </summary>
    public IEnumerator ClickBall(int ballId, float turn)
    {
        billiard.autoChangeCueAngleController.StartAngleAutoChanging((quelnum)turn);
        billiard.inputPointerClickController.BallAimClick(ballId);
        yield break;
    }

    /// <summary>
    /// No iterator itself: the action is logged at the call, once for the whole turn, while the cue
    /// moves only as the returned coroutine is stepped.
    /// </summary>
    public IEnumerator TurnCue(IEnumerable<float> angles)
    {
        billiard.analyticsActionList.Add(new FieldAimingMatchAction());
        return Move(angles, angle => billiard.inputCueAngleController.SetCueAngle((quelnum)angle, stopAngleAutoChanging: true));
    }

    public IEnumerator DragCueBall(IEnumerable<Vector2> positions)
    {
        var drag = billiard.inputBallDragController;
        var place = QVector2.zero;
        drag.StartDrag(cueBallId);
        // Drag returns the place that goes with the wanted position, and the last one is kept for
        // EndDrag. So positions should hold at least one entry, otherwise the ball is dropped at
        // zero.
        yield return Move(positions, position => place = drag.Drag((QVector2)position));
        drag.EndDrag(place);
    }

    public IEnumerator SetSpin(Vector2 position)
    {
        billiard.inputSpinPositionController.Set((QVector2)position);
        yield break;
    }

    public IEnumerator PullCue(IEnumerable<float> pulls)
    {
        billiard.analyticsActionList.Add(new StartAttemptMatchAction());
        // The controller takes both the raw pull and the force that the selected cue makes of it,
        // so the two must come from the same value.
        return Move(pulls, pull => billiard.inputCuePullController.Set(pull, (quelnum)billiard.cueDeckModel.GetNormalizedForce(pull)));
    }

    public void Hit() => billiard.inputHitController.Hit();

    /// <summary>
    /// Takes the next value only when its frame comes, so a lazy sequence can work from the current
    /// deltaTime and cue angle. Three values take three frames; an empty sequence ends at once.
    /// </summary>
    private static IEnumerator Move<T>(IEnumerable<T> values, Action<T> set)
    {
        foreach (var value in values)
        {
            set(value);
            yield return null;
        }
    }
}
