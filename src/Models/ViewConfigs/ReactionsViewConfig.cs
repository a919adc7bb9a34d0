using Orvex;

namespace Common.View.Configs.Reaction;

public sealed record ReactionsViewConfig(EmojiViewConfig[] emojis, PhraseViewConfig[] phrases, ReactionsSetViewConfig[] sets, ReactionSourceConfig[] sources)
{
    public EmojiViewConfig? GetEmoji(string reactionKey) => Array.Find(emojis, emoji => emoji.name == reactionKey);

    public PhraseViewConfig? GetPhrase(string reactionKey) => Array.Find(phrases, phrase => phrase.name == reactionKey);

    public ReactionsSetViewConfig? GetReactionsSet(string reactionsSetKey) => Array.Find(sets, set => set.reactionsSetKey == reactionsSetKey);

    public ReactionSourceConfig GetReactionSource(string reactionSource) => sources.First(config => config.source == reactionSource);
}

/// <param name="name">The reaction's key.</param>
public abstract record BaseReactionViewConfig(string name);

public sealed record EmojiViewConfig(string name, Sprite image) : BaseReactionViewConfig(name);

public sealed record PhraseViewConfig(string name, string phraseLocalizationKey) : BaseReactionViewConfig(name);

public sealed record ReactionsSetViewConfig(string reactionsSetKey, string nameLocalizationKey, string[] emojis, string[] phrases, ReactionsSetViewConfig.SetType setType)
{
    public enum SetType
    {
        Starter,
        Season,
        Assistant,
        Offer,
    }
}

public sealed record ReactionSourceConfig(string source, string lockReasonLocalizationKey);

public sealed record ReactionsPackView(string key, Sprite icon);

public sealed record ReactionsPacksViewConfig(IReadOnlyList<ReactionsPackView> packsViews)
{
    public Sprite GetReactionsPackIcon(string reactionsPackKey) => packsViews.First(pack => pack.key == reactionsPackKey).icon;
}
