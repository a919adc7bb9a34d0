/*
 * Running Pitfall state that also reports whether the player won.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public class FinishedState : BaseRunningState, IResultState
{
    public bool won { get; set; }
}
