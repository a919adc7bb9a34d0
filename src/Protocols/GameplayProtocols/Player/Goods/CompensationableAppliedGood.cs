namespace Common.GameplayProtocols.Player.Goods;

/// <summary>A good that may turn into another one when the player cannot use it.</summary>
public class CompensationableAppliedGood : IAppliedGood
{
    public AppliedCompensation? compensation;
}
