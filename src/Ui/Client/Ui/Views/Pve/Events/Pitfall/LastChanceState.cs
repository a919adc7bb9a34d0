/*
 * Pitfall state with running data and outcome, distinct from finished by type.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public class LastChanceState : BaseRunningState, IResultState
{
    public bool won { get; set; }
}
