/*
 * Tells the client about a planned stop and a forced redirect. The stop is announced again at each
 * connection, so that players who come after it was planned also hear of it.
 */
namespace LocalServer.Features;

/// <summary>What the server announces about itself.</summary>
public sealed class Notices : Feature
{
    public override void OnConnected() => AnnounceStop();

    internal void AnnounceStop()
    {
        if (server.Get<Operator>().plannedStop is { } stop)
            Push<Wire.ServerDelayedStopNotifier.IClient.IReceiver>().SetServerDelayedStop(stop.utc, stop.withRedirect);
    }

    internal void ForceRedirect() => Push<Wire.ForceServerRedirect.IClient.IReceiver>().Activate();
}
