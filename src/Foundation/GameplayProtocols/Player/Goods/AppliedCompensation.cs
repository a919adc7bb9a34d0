/*
 * Wraps one applied good of any kind, marking it as a compensation.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AppliedCompensation
{
    public required IAppliedGood appliedGood;
}
