/*
 * Holds what a client needs to show the event once it is available: the rotation time, token
 * costs, the token purchase and the table. The table's rewards are either free, with goods alone,
 * or paid, with a flag for each good.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.BullsEye;

public sealed class AvailableServerStateContext : BaseServerStateContext
{
    public DateTime nextRotationUtc;
    public int freeTokensAttemptCost;
    public int paidTokensAttemptCost;
    /// <summary>
    /// Null while no table is in progress.
    /// </summary>
    public TableProgress? tableProgress;
    public required IapClientPrice paidTokensPrice;
    public int buyTokensAmount;

    public sealed class TableProgress
    {
        public int tableIndex;
        public required BaseRewards rewards;
        public required UncollectedReward[] uncollectedRewards;
    }

    public abstract class BaseRewards
    {
        public required IClientGood[] rewardGoods;
    }

    public sealed class FreeRewards : BaseRewards;

    /// <summary>
    /// Index i of the flags belongs to index i of the inherited rewardGoods, so reorder or resize
    /// both together.
    /// </summary>
    public sealed class PaidRewards : BaseRewards
    {
        /// <summary>Whether each of the goods has been won.</summary>
        public required bool[] collected;
    }

    public sealed class UncollectedReward
    {
        public required IClientGood rewardGood;
        public bool isFree;
    }
}
