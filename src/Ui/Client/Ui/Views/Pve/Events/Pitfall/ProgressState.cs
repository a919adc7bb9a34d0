/*
 * Pitfall state under way, so it has no won flag.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public class ProgressState : BaseRunningState;
