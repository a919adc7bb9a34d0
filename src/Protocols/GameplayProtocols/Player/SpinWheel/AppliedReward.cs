using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.SpinWheel;

public sealed class AppliedReward
{
    public bool jackpot;

    /// <summary>Of the reward in the wheel that was spun.</summary>
    public int index;

    public required IAppliedGood appliedGood;
}
