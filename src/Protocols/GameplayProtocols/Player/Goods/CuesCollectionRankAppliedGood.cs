/*
 * Reports a granted cue collection rank by its index.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class CuesCollectionRankAppliedGood : IAppliedGood
{
    public int rankIndex;
}
