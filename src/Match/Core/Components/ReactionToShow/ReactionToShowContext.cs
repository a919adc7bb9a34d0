using Common.Core.Components.DataTypes;

namespace Common.Core.Components.ReactionToShow;

/// <summary>Either an emoji or a phrase.</summary>
public class ReactionToShowContext
{
    public ReactionsContext.EmojiContext? emojiContext;
    public ReactionsContext.PhraseContext? phraseContext;
}
