/*
 * Offers season tokens as one count, with no season named.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class SeasonTokenClientGood : IClientGood
{
    public long count;
}
