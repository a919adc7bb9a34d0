/*
 * Shares state and point threshold among assistant stages; an unset state is Locked.
 */
namespace Client.Ui.Views.Equipment;

public abstract class BaseAssistantStageView
{
    public State state;
    public int pointsToUnlock;

    public enum State
    {
        Locked,
        Unlocked,
        ReadyToCollect,
        Collected,
    }
}
