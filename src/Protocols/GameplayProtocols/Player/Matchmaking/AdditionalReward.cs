/*
 * Wraps one extra applied good that LocalPlayerDelta may carry.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class AdditionalReward
{
    public required IAppliedGood appliedGood;
}
