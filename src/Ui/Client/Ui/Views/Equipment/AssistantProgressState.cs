/*
 * Default is 0, so an unset field reads as that state.
 */
namespace Client.Ui.Views.Equipment;

public enum AssistantProgressState
{
    Default,
    MaxPointsReached,
}
