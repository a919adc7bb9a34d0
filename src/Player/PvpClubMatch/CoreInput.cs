/*
 * Forwards the local player's actions to the server through a reliable and an unreliable sender.
 * Gestures open with a Start call, go on with samples that carry the time elapsed, and for the
 * ball and the spin close with an End call. Starts and ends go reliably, samples of the ball and
 * the spin unreliably, and for cue rotation and cue pull the caller chooses. Numbers are sent as
 * their rawValue and vectors through ToVector2.
 */
using Client.Player;
using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Helpers;
using Common.Matchmaking.Protocols.CoreInput;
using Quelnum;

namespace Client.PvpClubMatch.CoreInput;

/// <summary>Sends the local player's inputs, stamped with the current state.</summary>
public sealed class Controller(PlayerContext context, MatchState.IModel matchStateModel)
{
    private readonly IReliableServer.ISender _reliable = context.GetSender<IReliableServer.ISender>();
    private readonly IUnreliableServer.ISender _unreliable = context.GetSender<IUnreliableServer.ISender>();

    /// <summary>
    /// Read anew for each call, so an input sent after a new state was consumed carries the new id,
    /// even if its gesture began under the old one.
    /// </summary>
    private int stateId => matchStateModel.stateId;

    public void CallPocket(int pocketId) => _reliable.CallPocket(stateId, pocketId);

    public void Hit() => _reliable.Hit(stateId);

    public void BallAimClick(int ballId) => _reliable.BallAimClick(stateId, ballId);

    /// <summary>
    /// Has no elapsed time, as the start is what the later samples are measured from. Its index
    /// should come from NextInitial of the matching holder.
    /// </summary>
    public void StartCueRotation(quelnum angle, InputIndex inputIndex) => _reliable.StartRotateCue(stateId, angle.rawValue, inputIndex);

    /// <summary>
    /// There is no separate end call for the rotation, so a value that must arrive has to be sent
    /// with reliable set.
    /// </summary>
    public void SetCueRotation(quelnum angle, TimeSpan elapsedTime, InputIndex inputIndex, bool reliable)
    {
        if (reliable)
            _reliable.RotateCue(stateId, angle.rawValue, elapsedTime, inputIndex);
        else
            _unreliable.RotateCue(stateId, angle.rawValue, elapsedTime, inputIndex);
    }

    public void BallDragStart(int ballId, QVector2 startPosition, InputIndex inputIndex)
        => _reliable.BallDragStart(stateId, ballId, startPosition.ToVector2(), inputIndex);

    /// <summary>
    /// A sample may get lost, so each carries the whole position and not a difference from the one
    /// before.
    /// </summary>
    public void BallDragShiftPosition(int ballIndex, QVector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex)
        => _unreliable.DragCueBall(stateId, ballIndex, newPosition.ToVector2(), elapsedTime, inputIndex);

    public void BallDragEnd(int ballIndex, QVector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex)
        => _reliable.BallDragEnd(stateId, ballIndex, newPosition.ToVector2(), elapsedTime, inputIndex);

    public void StartCuePull(quelnum cuePull, quelnum forceNorm, InputIndex inputIndex)
        => _reliable.StartCuePull(stateId, cuePull.rawValue, forceNorm.rawValue, inputIndex);

    /// <summary>
    /// Pull and force travel together in one message, so the server can't receive one without the
    /// other.
    /// </summary>
    public void SetCuePullValue(quelnum cuePull, quelnum forceNorm, TimeSpan elapsedTime, InputIndex inputIndex, bool reliable)
    {
        if (reliable)
            _reliable.SetCuePullValue(stateId, cuePull.rawValue, forceNorm.rawValue, elapsedTime, inputIndex);
        else
            _unreliable.SetCuePullValue(stateId, cuePull.rawValue, forceNorm.rawValue, elapsedTime, inputIndex);
    }

    public void StartMoveSpinPosition(QVector2 spinPosition, InputIndex inputIndex)
        => _reliable.StartMoveSpinPosition(stateId, spinPosition.ToVector2(), inputIndex);

    public void MoveSpinPosition(QVector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex)
        => _unreliable.MoveSpinPosition(stateId, spinPosition.ToVector2(), elapsedTime, inputIndex);

    public void EndMoveSpinPosition(QVector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex)
        => _reliable.EndMoveSpinPosition(stateId, spinPosition.ToVector2(), elapsedTime, inputIndex);
}
