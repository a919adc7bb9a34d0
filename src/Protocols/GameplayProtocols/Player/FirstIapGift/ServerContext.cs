using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.FirstIapGift;

public sealed class ServerContext
{
    public ActiveContext? activeContext;

    public sealed class ActiveContext
    {
        public required IClientGood reward;

        /// <summary>The player has made a purchase and may collect the gift.</summary>
        public bool isReached;
    }
}
