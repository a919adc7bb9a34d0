/*
 * Treasure state with running data and result mark, told by type.
 */
namespace Client.Ui.Views.Pve.Events.Treasure;

public class LastChanceState : BaseRunningState, IResultState;
