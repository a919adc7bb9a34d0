namespace Common.Core.Pool8Match;

/// <summary>What giving up costs; the kind says which match it is.</summary>
public interface IForfeit;

public sealed class ClubMatchForfeit : IForfeit
{
    public long softCurrency;
    public long clubPoint;
}

public sealed class WinStreakMatchForfeit : IForfeit;
