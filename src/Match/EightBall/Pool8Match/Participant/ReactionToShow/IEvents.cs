/*
 * Tells of a newly held reaction, and of showing that begins or ends.
 */
namespace Common.Core.Pool8Match.Participant.ReactionToShow;

public interface IEvents
{
    event Action<string>? onReactionAdded;
    event Action? onShowingProgressChanged;
}
