/*
 * Offers a cue collection rank, named by index rather than key.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class CuesCollectionRankClientGood : IClientGood
{
    public int rankIndex;
}
