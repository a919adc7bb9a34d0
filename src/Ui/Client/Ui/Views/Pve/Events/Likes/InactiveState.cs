/*
 * Likes event state without progress, rewards or a timer.
 */
namespace Client.Ui.Views.Pve.Events.Likes;

public class InactiveState : IState;
