/*
 * Common type of the Pitfall states; callers tell them apart by type.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public interface IState;
