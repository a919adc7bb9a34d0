/*
 * Wraps an optional good; hasReward is derived from it, never stored.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.WinStreakCore;

public sealed class AccountProgressReward
{
    public AccountProgressAppliedGood? appliedGood;

    public bool hasReward => appliedGood != null;
}
