using Orvex;

namespace Common.Core.Pool8Match;

/// <summary>What the match's header shows; the kind says which match it is.</summary>
public interface IHeaderWidgetContext;

public sealed class ClubMatchHeaderWidgetContext : IHeaderWidgetContext
{
    /// <summary>For the winner.</summary>
    public long softCurrencyReward;
}

public sealed class WinStreakMatchHeaderWidgetContext : IHeaderWidgetContext
{
    public Sprite logo = null!;
}
