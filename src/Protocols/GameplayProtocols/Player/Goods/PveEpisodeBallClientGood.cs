/*
 * Offers one episode ball, named by key and without a count.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveEpisodeBallClientGood : IClientGood
{
    public required string ballKey;
}
