/*
 * Likes event state that still has running data and counts as result.
 */
namespace Client.Ui.Views.Pve.Events.Likes;

public class LastChanceState : BaseRunningState, IResultState;
