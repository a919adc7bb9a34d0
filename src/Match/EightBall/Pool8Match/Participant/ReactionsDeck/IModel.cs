namespace Common.Core.Pool8Match.Participant.ReactionsDeck;

/// <summary>In the order of the deck's buttons.</summary>
public interface IModel
{
    Context.Participant.EmojiReaction[] emojiSlots { get; }
    Context.Participant.PhraseReaction[] phraseSlots { get; }
}
