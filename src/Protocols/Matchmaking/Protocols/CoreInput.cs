/*
 * Defines the calls by which a client sends a player's input to the server, split over a reliable
 * and an unreliable protocol. A gesture opens and closes with reliable calls, and the updates
 * between them go unreliably. RotateCue and SetCuePullValue exist on both sides of that split: the
 * unreliable ones report progress, the reliable ones the final value. Each call names the state it
 * was made for, and gesture calls add an InputIndex. Sender and receiver methods mirror each
 * other, so change them as a pair.
 */
using System.Collections;
using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.Math;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.CoreInput;

public interface IReliableServer : IRpcProtocol<IReliableServer.ISender, IReliableServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Takes no aim, pull or spin, so these have to reach the server through the gesture calls
        /// first.
        /// </summary>
        IAsyncOperation Hit(int stateId);
        IAsyncOperation CallPocket(int stateId, int pocketId);
        IAsyncOperation StartRotateCue(int stateId, uint angle, InputIndex inputIndex);
        /// <summary>
        /// Closes the turn that StartRotateCue opened, so the final angle arrives even if updates
        /// were lost.
        /// </summary>
        IAsyncOperation RotateCue(int stateId, uint angle, TimeSpan elapsedTime, InputIndex inputIndex);
        IAsyncOperation StartCuePull(int stateId, uint cuePull, uint forceNorm, InputIndex inputIndex);
        IAsyncOperation SetCuePullValue(int stateId, uint cuePull, uint forceNorm, TimeSpan elapsedTime, InputIndex inputIndex);
        IAsyncOperation BallDragStart(int stateId, int ballId, Vector2 startPosition, InputIndex inputIndex);
        IAsyncOperation BallDragEnd(int stateId, int ballIndex, Vector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex);
        IAsyncOperation StartMoveSpinPosition(int stateId, Vector2 spinPosition, InputIndex inputIndex);
        IAsyncOperation EndMoveSpinPosition(int stateId, Vector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex);
        /// <summary>
        /// A single action, like Hit and CallPocket, so it takes neither an InputIndex nor an
        /// elapsed time.
        /// </summary>
        IAsyncOperation BallAimClick(int stateId, int ballId);
    }

    /// <summary>
    /// Handlers return IEnumerator, so one can spread its work over several steps before the call
    /// is done.
    /// </summary>
    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Hit(int stateId);
        IEnumerator CallPocket(int stateId, int pocketId);
        IEnumerator StartRotateCue(int stateId, uint angle, InputIndex inputIndex);
        IEnumerator RotateCue(int stateId, uint angle, TimeSpan elapsedTime, InputIndex inputIndex);
        IEnumerator StartCuePull(int stateId, uint cuePull, uint forceNorm, InputIndex inputIndex);
        IEnumerator SetCuePullValue(int stateId, uint cuePull, uint forceNorm, TimeSpan elapsedTime, InputIndex inputIndex);
        IEnumerator BallDragStart(int stateId, int ballId, Vector2 startPosition, InputIndex inputIndex);
        IEnumerator BallDragEnd(int stateId, int ballIndex, Vector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex);
        IEnumerator StartMoveSpinPosition(int stateId, Vector2 spinPosition, InputIndex inputIndex);
        IEnumerator EndMoveSpinPosition(int stateId, Vector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex);
        IEnumerator BallAimClick(int stateId, int ballId);
    }
}

/// <summary>
/// Nothing comes back to the sender, so it cannot tell whether an update arrived; what must arrive
/// belongs in IReliableServer.
/// </summary>
[Unreliable]
public interface IUnreliableServer : IRpcProtocol<IUnreliableServer.ISender, IUnreliableServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void RotateCue(int stateId, uint angle, TimeSpan elapsedTime, InputIndex inputIndex);
        void SetCuePullValue(int stateId, uint cuePull, uint forceNorm, TimeSpan elapsedTime, InputIndex inputIndex);
        /// <summary>
        /// Falls between the reliable BallDragStart and BallDragEnd.
        /// </summary>
        void DragCueBall(int stateId, int ballIndex, Vector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex);
        void MoveSpinPosition(int stateId, Vector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex);
    }

    /// <summary>
    /// Plain void handlers, unlike the IEnumerator ones of IReliableServer, so an update is taken
    /// in one go.
    /// </summary>
    public interface IReceiver : IRpcReceiver
    {
        void RotateCue(int stateId, uint angle, TimeSpan elapsedTime, InputIndex inputIndex);
        void SetCuePullValue(int stateId, uint cuePull, uint forceNorm, TimeSpan elapsedTime, InputIndex inputIndex);
        void DragCueBall(int stateId, int ballIndex, Vector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex);
        void MoveSpinPosition(int stateId, Vector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex);
    }
}
