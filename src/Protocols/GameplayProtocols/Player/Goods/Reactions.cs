/*
 * Describes reactions as offered and as granted, singly or in packs. Emoji and phrases differ by
 * type alone, as their data sits in the abstract bases. A pack is offered by key, but its grant
 * lists the outcome reaction by reaction.
 */
namespace Common.GameplayProtocols.Player.Goods;

public abstract class ReactionAppliedGood : CompensationableAppliedGood
{
    public required string reactionKey;
    public bool isNew;
}

public sealed class EmojiAppliedGood : ReactionAppliedGood;

public abstract class ReactionClientGood : IClientGood
{
    public required string reactionKey;
}

public sealed class EmojiClientGood : ReactionClientGood;

public sealed class PhraseAppliedGood : ReactionAppliedGood;

public sealed class PhraseClientGood : ReactionClientGood;

public sealed class ReactionsPackAppliedGood : IAppliedGood
{
    /// <summary>
    /// The base element type lets emoji and phrases share one array, each with its own isNew.
    /// </summary>
    public required ReactionAppliedGood[] reactionsAppliedGoods;
}

public sealed class ReactionsPackClientGood : IClientGood
{
    public required string packKey;
}
