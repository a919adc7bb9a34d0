/*
 * Treasure state that is both running data and a result.
 */
namespace Client.Ui.Views.Pve.Events.Treasure;

public class FinishedState : BaseRunningState, IResultState;
