/*
 * Holds the single last chance offer, null when there is none, with its season key and goods.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.LastChance;

public sealed class ServerContext
{
    public LastChance? lastChance;

    public sealed class LastChance
    {
        public required string seasonKey;
        public required IClientGood[] goods;
    }
}
