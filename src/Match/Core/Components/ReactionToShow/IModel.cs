/*
 * Shows the first queued reaction without removing it.
 */
namespace Common.Core.Components.ReactionToShow;

public interface IModel
{
    bool HasReactionsToShow();
    ReactionToShowContext GetFirstReactionToShow();
}
