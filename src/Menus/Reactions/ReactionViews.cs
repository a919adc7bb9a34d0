using Common.DataTypes;
using Orvex;

namespace Client.Ui.Views.ReactionsCollection;

public abstract class ReactionView
{
    public string reactionKey;
    public bool isUnlocked;
    public ReactionSourceView sourceView;
    public bool isUnwatched;
    public bool isSelected;
}

public class EmojiView : ReactionView
{
    public Sprite emojiImage;
}

public class PhraseView : ReactionView
{
    public string phrase;
}

public enum ReactionSelectionMode
{
    Emoji,
    Phrase,
}

public class ReactionSourceView
{
    public ReactionSource source;
    public string lockReason;
}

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
