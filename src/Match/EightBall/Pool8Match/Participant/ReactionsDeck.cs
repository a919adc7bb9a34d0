/*
 * Passes on the emoji and phrase slots of a participant's deck.
 */
namespace Common.Core.Pool8Match.Participant.ReactionsDeck;

/// <summary>In the order of the deck's buttons.</summary>
public interface IModel
{
    Context.Participant.EmojiReaction[] emojiSlots { get; }
    Context.Participant.PhraseReaction[] phraseSlots { get; }
}

public sealed class ParticipantComponent(Context.Participant.ReactionsDeck deck) : IModel
{
    /// <summary>
    /// Read from the deck on each access, so an array replaced there shows up here too.
    /// </summary>
    public Context.Participant.EmojiReaction[] emojiSlots => deck.emojiSlots;
    public Context.Participant.PhraseReaction[] phraseSlots => deck.phraseSlots;
}
