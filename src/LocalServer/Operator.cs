using LocalServer.Features;
using DisconnectCodes = Common.Players.IConnection.DisconnectCodes;

namespace LocalServer;

/// <summary>What can be ordered for the server as a whole. None of it outlasts the process.</summary>
public sealed class Operator(Server server) : Service
{
    public bool areLoginsClosed { get; private set; }
    public int? playerLimit { get; private set; }
    public (DateTime utc, bool withRedirect)? plannedStop { get; private set; }

    public bool isStopping => plannedStop?.utc <= server.calendar.now;

    /// <summary>Everybody has been sent away; whoever runs the server may end it.</summary>
    public bool hasStopped => isStopping && server.accounts.connected.Count == 0;

    [Command("lists all accounts")]
    public string Players() => string.Join('\n', server.accounts.all.Select(account => account.publicId + (account.isConnected ? " connected" : "")));

    [Command("refuses all logins")]
    public void CloseLogins() => areLoginsClosed = true;

    [Command("lets players in again")]
    public void OpenLogins() => areLoginsClosed = false;

    [Command("lets no more than so many in; any number without one")]
    public void LimitPlayers(int? count = null) => playerLimit = count;

    [Command("tells every connected game to start anew")]
    public void ForceRedirect() => Tell(notices => notices.ForceRedirect());

    [Command("announces that the server stops after a time, such as 0:05:00")]
    public void Stop(TimeSpan after = default, bool withRedirect = false)
    {
        plannedStop = (server.calendar.now + after, withRedirect);
        Tell(notices => notices.AnnounceStop());
    }

    public override void Update()
    {
        if (!isStopping)
            return;
        CloseLogins();
        foreach (var account in server.accounts.connected)
            account.session!.End(DisconnectCodes.ServerShutdown);
    }

    private void Tell(Action<Notices> tell) => server.Transact(() =>
    {
        foreach (var account in server.accounts.connected)
            tell(account.Get<Notices>());
    });
}
