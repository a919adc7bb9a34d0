/*
 * Defines the calls that report a gesture's progress to the server while the player still turns or
 * pulls the cue, drags a ball or moves the spin point. Updates may be lost, so each one carries
 * the full current value and the time elapsed.
 */
using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.Math;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.CoreInput;

[Unreliable]
public interface IUnreliableServer : IRpcProtocol<IUnreliableServer.ISender, IUnreliableServer.IReceiver>
{
    /// <summary>
    /// Returns nothing, as there is no delivery to wait for.
    /// </summary>
    public interface ISender : IRpcSender
    {
        void RotateCue(int stateId, uint angle, TimeSpan elapsedTime, InputIndex inputIndex);
        void SetCuePullValue(int stateId, uint cuePull, uint forceNorm, TimeSpan elapsedTime, InputIndex inputIndex);
        void DragCueBall(int stateId, int ballIndex, Vector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex);
        void MoveSpinPosition(int stateId, Vector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex);
    }

    /// <summary>
    /// Mirrors the sender method for method; keep names and parameters equal.
    /// </summary>
    public interface IReceiver : IRpcReceiver
    {
        void RotateCue(int stateId, uint angle, TimeSpan elapsedTime, InputIndex inputIndex);
        void SetCuePullValue(int stateId, uint cuePull, uint forceNorm, TimeSpan elapsedTime, InputIndex inputIndex);
        void DragCueBall(int stateId, int ballIndex, Vector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex);
        void MoveSpinPosition(int stateId, Vector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex);
    }
}
