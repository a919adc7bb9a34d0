using Common.Players;

namespace LocalServer.Tests;

/// <param name="name">Such as "SoftCurrency.Change".</param>

/// <summary>A player's client. Its pushes are those since the login, or since they were last taken.</summary>
public sealed class TestPlayer(TestServer server, string publicId, string loginToken) : BareClient(server, _names)
{
    private const string Prefix = "Common.GameplayProtocols.Player.";

    private static readonly Dictionary<uint, string> _names = NamePushes(Prefix, (protocol, method) => $"{protocol.Namespace![Prefix.Length..]}.{method}");

    public ClientInfo clientInfo { get; } = new() { bundleVersion = "1.0", deviceModel = "Model", deviceOs = "System", deviceId = "device", language = "English" };

    public string publicId { get; } = publicId;
    public string loginToken { get; } = loginToken;
    public Snapshot snapshot { get; private set; } = null!;

    /// <summary>Ends an earlier session, and returns the new snapshot.</summary>
    public Snapshot LogIn() => Connect(test.Await(test.authorization.Login(loginToken)).sessionToken);

    public Snapshot Connect(string sessionToken)
    {
        var connecting = test.network.CreateConnector<IConnection.IInitiator>(test.address, [this]).Connect(sessionToken, clientInfo);
        test.Await(connecting);
        connection = connecting.connection;
        return snapshot;
    }

    /// <summary>Works on the account in a transaction, and waits until the pushes have arrived.</summary>
    public T OnServer<T>(Func<Account, T> action)
    {
        var result = test.server.Transact(() => action(test.server.accounts.Find(publicId)!));
        test.Wait(.2);
        return result;
    }

    public void OnServer(Action<Account> action) => OnServer(account =>
    {
        action(account);
        return true;
    });

    /// <summary>All as text, but for those that tell the time.</summary>
    public string[] TakePushes()
    {
        string[] taken = [.. pushes.Where(push => !push.name.StartsWith("Timer.")).Select(push => push.ToString())];
        pushes.Clear();
        return taken;
    }

    protected override void Note(Pushed push)
    {
        if (push.args is not [Snapshot taken])
        {
            base.Note(push);
            return;
        }

        snapshot = taken;
        pushes.Clear();
    }
}
