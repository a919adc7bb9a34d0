/*
 * Pitfall state without reward, progress or a timer.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public class InactiveState : IState;
