/*
 * Stores accruals by id, each with its goods, message and lifetime in UTC, and tracks watching and
 * consuming as separate flags.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.GoodAccruals;

public sealed class ServerContext
{
    public required Dictionary<string, GoodAccrual> goodAccruals;

    public sealed class GoodAccrual
    {
        public DateTime creationUtc;
        public DateTime expirationUtc;
        public required string message;
        public bool consumed;
        public bool watched;
        public required IClientGood[] goods;
    }
}
