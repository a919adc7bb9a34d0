namespace Common.GameplayProtocols.Player.OffersToShow;

public interface IState;

public sealed class ActiveState : IState
{
    /// <summary>In the order in which they are shown.</summary>
    public required string[] offerKeys;
}

public sealed class InactiveState : IState;
