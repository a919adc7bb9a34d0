/*
 * Finds emoji and phrase reactions by key in the context given at construction. Each lookup scans
 * an array from its start, so the first entry wins on a duplicate key.
 */
using Common.Core.Components.DataTypes;

namespace Common.Core.Components.Reactions;

public interface IModel
{
    ReactionsContext.EmojiContext[] emojiContexts { get; }
    ReactionsContext.PhraseContext[] phraseContexts { get; }
    ReactionsContext.EmojiContext GetEmojiContext(string emojiKey);
    ReactionsContext.PhraseContext GetPhraseContext(string phraseKey);
    bool IsEmoji(string reactionKey);
}

public sealed class Component(ReactionsContext context) : IModel
{
    public IModel model => this;

    public ReactionsContext.EmojiContext[] emojiContexts => context.emojiContexts;
    public ReactionsContext.PhraseContext[] phraseContexts => context.phraseContexts;

    /// <summary>
    /// Throws InvalidOperationException when no emoji has the key; IsEmoji tells beforehand.
    /// </summary>
    public ReactionsContext.EmojiContext GetEmojiContext(string emojiKey) =>
        emojiContexts.First(emoji => emoji.emojiKey == emojiKey);

    public ReactionsContext.PhraseContext GetPhraseContext(string phraseKey) =>
        phraseContexts.First(phrase => phrase.phraseKey == phraseKey);

    /// <summary>
    /// False means only that no emoji has the key, not that a phrase does.
    /// </summary>
    public bool IsEmoji(string reactionKey) => emojiContexts.Any(emoji => emoji.emojiKey == reactionKey);
}
