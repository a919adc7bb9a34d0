/*
 * Carries the emojis and phrases on offer; both lists start empty, so they can be looped over
 * without a null check.
 */
using Orvex;

namespace Common.Core.Components.DataTypes;

public class ReactionsContext
{
    public EmojiContext[] emojiContexts = [];
    public PhraseContext[] phraseContexts = [];

    public class EmojiContext
    {
        public string emojiKey = null!;
        public Sprite emojiIcon = null!;
    }

    /// <summary>
    /// Pairs the key with text that is already localized.
    /// </summary>
    public class PhraseContext
    {
        public string phraseKey = null!;
        public string phraseLocalized = null!;
    }
}
