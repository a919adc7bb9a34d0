namespace Client.Ui.Views.ReactionsCollection;

public class ReactionsDeckView
{
    /// <summary>By the number of the slot.</summary>
    public Dictionary<int, EmojiView> emojiSlots;

    /// <summary>By the number of the slot.</summary>
    public Dictionary<int, PhraseView> phraseSlots;

    public bool ContainsReaction(string reactionKey) => ContainsEmoji(reactionKey) || ContainsPhrase(reactionKey);
    public bool ContainsEmoji(string reactionKey) => emojiSlots.Values.Any(emoji => emoji.reactionKey == reactionKey);
    public bool ContainsPhrase(string reactionKey) => phraseSlots.Values.Any(phrase => phrase.reactionKey == reactionKey);
}
