/*
 * Gives the emojis and phrases for reading; with a bare key, IsEmoji helps to pick the getter.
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
