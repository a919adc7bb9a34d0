/*
 * State of the single reaction place: what it holds and whether that is being shown.
 */
namespace Common.Core.Pool8Match.Participant.ReactionToShow;

public interface IModel
{
    /// <summary>Needs a reaction.</summary>
    string reactionId { get; }
    bool hasReaction { get; }
    bool isShowingInProgress { get; }
}
