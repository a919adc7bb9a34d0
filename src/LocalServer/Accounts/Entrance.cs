/*
 * Turns a session token into a running session. ConnectNewPlayer redeems the token, ends an
 * earlier session of the account, renews its features and lets them catch up and log in within a
 * transaction, then begins the Session with a fresh snapshot. SessionTokens keeps the tokens that
 * Authorization issues, in memory only, so a restart forgets them.
 */
using Common.Players;
using LocalServer.Features;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Server;

namespace LocalServer;

/// <summary>Where a session token becomes a session.</summary>
internal sealed class Entrance(Server server) : BaseConnectionHandler<IConnection>(server.network.processor), IConnection.IAcceptor
{
    public void Connect(IRpcConnection connection, string sessionToken, ClientInfo clientInfo) =>
        ConnectNewPlayer(connection, sessionToken, clientInfo, new NewPlayerInfo());

    public void ConnectNewPlayer(IRpcConnection connection, string sessionToken, ClientInfo clientInfo, NewPlayerInfo newPlayerInfo)
    {
        // The token is spent here, even if a later step refuses; the client then has to log in
        // again for a new one.
        var account = server.Get<SessionTokens>().Redeem(sessionToken) ?? throw new SessionTokenNotFoundException();
        if (!server.Transact(() => account.Get<Access>().isOpen))
            throw new CandidateWasKickedException();
        // Ends before RenewFeatures replaces the features that the old session worked with.
        account.session?.End(IConnection.DisconnectCodes.LogInFromAnotherDevice);
        account.RenewFeatures();
        server.Transact(() =>
        {
            account.Get<Sessions>().Count(clientInfo);
            if (newPlayerInfo.installReferrer is { } referrer)
                account.Get<InstallReferrer>().SetInstallReferrer(referrer);
            // Comes before OnLogin, so that features log in with everything that was due already
            // done.
            account.CatchUp();
            foreach (var feature in account.All<Feature>())
                feature.OnLogin();
        });
        // only now, as the last steps of a transaction still change the account
        new Session(account, connection).Begin(server.Transact(account.TakeSnapshot));
    }
}

/// <summary>Each leads from a login to one connection.</summary>
internal sealed class SessionTokens(Server server) : Service
{
    private static readonly TimeSpan _lifetime = TimeSpan.FromMinutes(10);

    private readonly List<(string token, Account account, TimeSpan end)> _issued = [];

    public string Issue(Account account)
    {
        var token = Accounts.CreateToken();
        _issued.Add((token, account, server.timer.timestamp + _lifetime));
        return token;
    }

    public Account? Redeem(string token)
    {
        // Without a match Find gives the default tuple, which Remove doesn't find, so the result
        // is null. A match is removed, so a second try with the same token gets null.
        var issued = _issued.Find(issued => issued.token == token);
        return _issued.Remove(issued) ? issued.account : null;
    }

    /// <summary>
    /// An end equal to the present counts as over: a token issued at minute 5 goes at the first
    /// update from minute 15 on.
    /// </summary>
    public override void Update() => _issued.RemoveAll(issued => issued.end <= server.timer.timestamp);
}
