/*
 * Treasure state under way, without the result mark.
 */
namespace Client.Ui.Views.Pve.Events.Treasure;

public class ProgressState : BaseRunningState;
