/*
 * Finds emoji and phrase reactions by key with a linear scan of the context's arrays. Both getters
 * throw when nothing matches and take the first of duplicate keys.
 */
using Common.Core.Components.DataTypes;

namespace Common.Core.Components.Reactions;

public sealed class Component(ReactionsContext context) : IModel
{
    public IModel model => this;

    public ReactionsContext.EmojiContext[] emojiContexts => context.emojiContexts;
    public ReactionsContext.PhraseContext[] phraseContexts => context.phraseContexts;

    public ReactionsContext.EmojiContext GetEmojiContext(string emojiKey) =>
        emojiContexts.First(emoji => emoji.emojiKey == emojiKey);

    public ReactionsContext.PhraseContext GetPhraseContext(string phraseKey) =>
        phraseContexts.First(phrase => phrase.phraseKey == phraseKey);

    /// <summary>
    /// False covers phrase keys and unknown keys alike.
    /// </summary>
    public bool IsEmoji(string reactionKey) => emojiContexts.Any(emoji => emoji.emojiKey == reactionKey);
}
