namespace Common.GameplayProtocols.Player.SpinWheel;

public abstract class BaseServerStateContext
{
    /// <summary>The total of club points at which the wheel unlocks.</summary>
    public int unlockRating;
}

public sealed class UnavailableServerStateContext : BaseServerStateContext;
