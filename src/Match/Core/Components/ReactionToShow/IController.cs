/*
 * Appends a reaction, drops the first or empties the queue.
 */
namespace Common.Core.Components.ReactionToShow;

public interface IController
{
    void AddReactionToShow(ReactionToShowContext context);
    void RemoveFirstReactionToShow();
    void Clear();
}
