/*
 * Marks the likes states that present a result; it adds no members.
 */
namespace Client.Ui.Views.Pve.Events.Likes;

public interface IResultState : IState;
