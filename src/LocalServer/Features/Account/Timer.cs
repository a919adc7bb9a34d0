namespace LocalServer.Features;

/// <summary>Keeps the client's idea of the server's time true.</summary>
public sealed class Timer : Feature
{
    private static readonly TimeSpan _period = TimeSpan.FromMinutes(1);

    /// <summary>A calendar that is further than this from where the passing time leads has been moved.</summary>
    private static readonly TimeSpan _drift = TimeSpan.FromSeconds(1);

    private (DateTime utc, TimeSpan timestamp) _told;

    public override void Fill(Snapshot snapshot) => snapshot.timer = new() { utcNow = server.calendar.exactNow };

    public override void OnConnected() => Tell();

    internal void TellTime(bool hasNews)
    {
        var passed = server.timer.timestamp - _told.timestamp;
        var client = Push<Wire.Timer.IClient.IReceiver>();
        if ((server.calendar.exactNow - _told.utc - passed).Duration() > _drift)
            client.SetServerTime(Tell());
        else if (hasNews || passed >= _period)
            client.RefineTime(Tell());
    }

    private DateTime Tell() => (_told = (server.calendar.exactNow, server.timer.timestamp)).utc;
}
