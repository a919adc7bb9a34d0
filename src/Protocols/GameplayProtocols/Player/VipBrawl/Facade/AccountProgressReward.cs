/*
 * Wraps an optional account progress good, where null stands for no reward.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public sealed class AccountProgressReward
{
    public AccountProgressAppliedGood? appliedGood;

    public bool hasReward => appliedGood != null;
}
