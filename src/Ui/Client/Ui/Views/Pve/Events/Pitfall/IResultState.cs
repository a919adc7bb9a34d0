/*
 * Marks Pitfall states with an outcome, read through the won flag.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public interface IResultState : IState
{
    bool won { get; set; }
}
