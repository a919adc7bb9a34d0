/*
 * Likes event state that is both running data and a result.
 */
namespace Client.Ui.Views.Pve.Events.Likes;

public class FinishedState : BaseRunningState, IResultState;
