/*
 * Holds whether the daily spin wheel watch is still needed.
 */
namespace Common.GameplayProtocols.Player.SpinWheelDailyWatch;

public sealed class ServerContext
{
    public bool needWatch;
}
