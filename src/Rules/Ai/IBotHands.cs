using System.Collections;
using System.Numerics;

namespace Client.Core.Ai;

/// <summary>
/// A bot's controls and its clock, at whatever table it sits. A motion is given as its values, one for each step of
/// <see cref="deltaTime"/> and never none; the last one stays.
/// </summary>
public interface IBotHands
{
    float deltaTime { get; }
    float cueAngle { get; }
    float cuePull { get; }
    int cueBallId { get; }
    bool hasBallInHand { get; }

    Vector2 GetPosition(int ballId);

    IEnumerator Wait(float seconds);

    void CallPocket(int pocketId);

    /// <summary>The cue turns to the ball by itself, by so many degrees.</summary>
    IEnumerator ClickBall(int ballId, float turn);

    IEnumerator TurnCue(IEnumerable<float> angles);

    IEnumerator DragCueBall(IEnumerable<Vector2> positions);

    IEnumerator SetSpin(Vector2 position);

    IEnumerator PullCue(IEnumerable<float> pulls);

    void Hit();
}
