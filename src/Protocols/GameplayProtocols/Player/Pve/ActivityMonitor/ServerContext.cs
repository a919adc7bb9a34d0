/*
 * Holds whether the first visit was watched, false by default.
 */
namespace Common.GameplayProtocols.Player.Pve.ActivityMonitor;

public sealed class ServerContext
{
    public bool firstVisitWatched;
}
