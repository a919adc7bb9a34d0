/*
 * Holds the reward's stage as one object, whose concrete type decides which data exists.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.PottedBallsReward;

public sealed class ServerContext
{
    /// <summary>
    /// Typed as the abstract base, so test for GoodStateContext before reading the loot box.
    /// </summary>
    public required BaseStateContext stateContext;

    public abstract class BaseStateContext;

    public sealed class UnavailableStateContext : BaseStateContext;

    public abstract class GoodStateContext : BaseStateContext
    {
        public required LootBoxClientGood lootBoxGood;
    }

    public sealed class CollectingPottedBallsStateContext : GoodStateContext
    {
        public int pottedBallsCount;
        public int requiredBallsCount;
    }

    /// <summary>
    /// Adds no data: the type itself marks the stage.
    /// </summary>
    public sealed class ConsumeAvailableStateContext : GoodStateContext;

    public sealed class WaitUntilRefreshContext : GoodStateContext
    {
        public DateTime refreshTimeUtc;
    }
}
