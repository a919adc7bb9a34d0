/*
 * Wraps an optional account progress good, whose presence alone decides hasReward.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class AccountProgressReward
{
    public AccountProgressAppliedGood? appliedGood;

    public bool hasReward => appliedGood != null;
}
