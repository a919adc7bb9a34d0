/*
 * Reads the emoji and phrase slots from the deck on each access instead of storing them.
 */
namespace Common.Core.Pool8Match.Participant.ReactionsDeck;

public sealed class ParticipantComponent(Context.Participant.ReactionsDeck deck) : IModel
{
    public Context.Participant.EmojiReaction[] emojiSlots => deck.emojiSlots;
    public Context.Participant.PhraseReaction[] phraseSlots => deck.phraseSlots;
}
