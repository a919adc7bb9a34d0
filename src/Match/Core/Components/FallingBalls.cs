/*
 * Keeps the list of balls now falling into pockets. AddFallingBall has the factory plan the fall
 * and appends the result, which readers then follow through ballFallingInfos. Announcing a drop
 * and removing its entry are separate steps, so a caller that wants both must call BallDrop while
 * the index still points at the ball, then RemoveAt.
 */
using System.Numerics;
using Common.Core.Visualizers.Table;
using Quelnum;

namespace Common.Core.Components.FallingBalls;

using BilliardBall = BilliardBall.BilliardBall;

public interface IModel
{
    bool hasFallingBalls { get; }
    IReadOnlyList<FallingBallInfo> ballFallingInfos { get; }
}

public interface IController
{
    void AddFallingBall(BilliardBall billiardBall, int pocketId, Vector3 pocketPhysicsPosition, float pocketPhysicsRadius,
        QVector2 ballPosition, QVector2 ballLinearVelocity, QVector3 ballAngularVelocity);
    void Clear();
    void RemoveAt(int index);

    /// <summary>Announces the drop; the entry stays.</summary>
    void BallDrop(int index);
    void TryRemove(int ballId);
}

public interface IEvents
{
    /// <summary>Pocket id and ball.</summary>
    event Action<int, BilliardBall>? onBallDropped;
    event Action? onBallsClear;
}

public sealed class Component(IPockets pockets) : IModel, IController, IEvents
{
    private readonly List<FallingBallInfo> _ballFallingInfos = [];
    private readonly FallingBallsInfoFactory _fallingBallsInfoFactory = new(pockets);

    public event Action<int, BilliardBall>? onBallDropped;
    public event Action? onBallsClear;

    public bool hasFallingBalls => _ballFallingInfos.Count > 0;
    /// <summary>
    /// A live view of the list, not a copy: adding or removing while enumerating it with foreach
    /// throws.
    /// </summary>
    public IReadOnlyList<FallingBallInfo> ballFallingInfos => _ballFallingInfos;

    public void AddFallingBall(BilliardBall billiardBall, int pocketId, Vector3 pocketPhysicsPosition, float pocketPhysicsRadius,
        QVector2 ballPosition, QVector2 ballLinearVelocity, QVector3 ballAngularVelocity) =>
        _ballFallingInfos.Add(_fallingBallsInfoFactory.Get(billiardBall, pocketId, pocketPhysicsPosition, pocketPhysicsRadius,
            ballPosition, ballLinearVelocity, ballAngularVelocity));

    public void Clear()
    {
        // Emptied before the event, so listeners already see hasFallingBalls as false.
        _ballFallingInfos.Clear();
        onBallsClear?.Invoke();
    }

    /// <summary>
    /// Later entries move down by one, so a loop that removes by index should run backwards. An
    /// index out of range throws.
    /// </summary>
    public void RemoveAt(int index) => _ballFallingInfos.RemoveAt(index);

    public void BallDrop(int index)
    {
        var info = _ballFallingInfos[index];
        onBallDropped?.Invoke(info.pocketId, info.ball);
    }

    /// <summary>
    /// Looks up the first entry with this physics ball id and removes it without raising an event.
    /// An unknown id does nothing.
    /// </summary>
    public void TryRemove(int ballId)
    {
        var index = _ballFallingInfos.FindIndex(info => info.ball.physBallId == ballId);
        if (index >= 0)
            RemoveAt(index);
    }
}
