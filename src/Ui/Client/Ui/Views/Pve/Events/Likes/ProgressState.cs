/*
 * Likes event state under way, without the result mark.
 */
namespace Client.Ui.Views.Pve.Events.Likes;

public class ProgressState : BaseRunningState;
