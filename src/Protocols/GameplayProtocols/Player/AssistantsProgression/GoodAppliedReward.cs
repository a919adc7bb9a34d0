/*
 * Wraps an applied good so it can be returned as a reward.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.AssistantsProgression;

public sealed class GoodAppliedReward : IAppliedReward
{
    public required IAppliedGood appliedGood;
}
