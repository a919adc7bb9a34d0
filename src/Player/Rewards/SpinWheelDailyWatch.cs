using Common.GameplayProtocols.Player.SpinWheelDailyWatch;

namespace Client.Player.SpinWheelDailyWatch;

public interface IModel
{
    /// <summary>The wheel is to open by itself at this login.</summary>
    bool needWatch { get; }
}

public sealed class PlayerComponent(ServerContext state) : IModel
{
    public bool needWatch => state.needWatch;
}
