/*
 * Marks the Treasure states that present a result; it adds no members.
 */
namespace Client.Ui.Views.Pve.Events.Treasure;

public interface IResultState : IState;
