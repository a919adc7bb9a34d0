namespace Common.GameplayProtocols.Player.BullsEye;

public abstract class BaseServerStateContext
{
    /// <summary>The total of club points at which the event unlocks.</summary>
    public int unlockRating;
}

public sealed class UnavailableServerStateContext : BaseServerStateContext;
