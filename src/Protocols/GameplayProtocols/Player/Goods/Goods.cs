namespace Common.GameplayProtocols.Player.Goods;

/// <summary>What the server granted.</summary>
public interface IAppliedGood;

/// <summary>Something that can be granted, as it is shown before.</summary>
public interface IClientGood;

public sealed class AppliedCompensation
{
    public required IAppliedGood appliedGood;
}

/// <summary>A good that may turn into another one when the player cannot use it.</summary>
public class CompensationableAppliedGood : IAppliedGood
{
    public AppliedCompensation? compensation;
}
