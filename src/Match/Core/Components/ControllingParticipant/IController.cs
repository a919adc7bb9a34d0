/*
 * Starts a turn with its player and UTC deadline, or reports its timeout.
 */
namespace Common.Core.Components.ControllingParticipant;

public interface IController
{
    void Set(int controllingIndex, DateTime turnTimeOutUtc);
    void SetTimeOutReached();
}
