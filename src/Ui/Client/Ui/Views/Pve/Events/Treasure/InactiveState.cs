/*
 * Treasure state without progress, rewards or a timer.
 */
namespace Client.Ui.Views.Pve.Events.Treasure;

public class InactiveState : IState;
