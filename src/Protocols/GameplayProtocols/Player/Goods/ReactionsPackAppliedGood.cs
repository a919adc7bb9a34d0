/*
 * Reports a granted pack reaction by reaction, so each keeps its own isNew.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class ReactionsPackAppliedGood : IAppliedGood
{
    public required ReactionAppliedGood[] reactionsAppliedGoods;
}
