using Common.Players;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Presentation;

namespace LocalServer.Tests;

/// <param name="name">Such as "SoftCurrency.Change".</param>
public sealed record Pushed(string name, object?[] args)
{
    /// <summary>Such as "SoftCurrency.Change(-50)"; a record stands as "_".</summary>
    public override string ToString() => $"{name}({string.Join(", ", args.Select(arg => arg is null or ValueType or string ? arg : "_"))})";
}

/// <summary>A bare client: it takes every push and notes it.</summary>
public sealed class TestPlayer(TestServer test, string publicId, string loginToken) : IRpcHandler
{
    private const string Prefix = "Common.GameplayProtocols.Player.";

    private static readonly Dictionary<uint, string> _names = typeof(Snapshot).Assembly.GetTypes()
        .Where(type => type.IsInterface && type.IsAssignableTo(typeof(IRpcProtocol)) && type.FullName!.StartsWith(Prefix) && type.Name.EndsWith("Client"))
        .SelectMany(protocol => protocol.GetNestedType("IReceiver")!.GetMethods().Select(method => (protocol, method.Name)))
        .ToDictionary(push => NetworkHelpers.GetMethodHash(push.protocol, push.Name), push => $"{push.protocol.Namespace![Prefix.Length..]}.{push.Name}");

    public static ClientInfo clientInfo { get; } = new() { bundleVersion = "1.0", deviceModel = "Model", deviceOs = "System", deviceId = "device", language = "English" };

    public string publicId { get; } = publicId;
    public string loginToken { get; } = loginToken;
    public IRpcConnection connection { get; private set; } = null!;
    public Snapshot snapshot { get; private set; } = null!;

    /// <summary>Since the login, or since they were last taken.</summary>
    public List<Pushed> pushes { get; } = [];

    IEnumerable<uint> IEndpoint.methodHashes => _names.Keys;

    /// <summary>Ends an earlier session, and returns the new snapshot.</summary>
    public Snapshot LogIn() => Connect(test.Await(test.authorization.Login(loginToken)).sessionToken);

    public Snapshot Connect(string sessionToken)
    {
        var connecting = test.network.CreateConnector<IConnection.IInitiator>(test.address, [this]).Connect(sessionToken, clientInfo);
        test.Await(connecting);
        connection = connecting.connection;
        return snapshot;
    }

    /// <summary>Sends a request and waits for the answer; throws a refusal.</summary>
    public void Ask<TSender>(Func<TSender, IAsyncOperation> request) where TSender : class => test.Await(request(connection.GetSender<TSender>()));

    public TResult Ask<TSender, TResult>(Func<TSender, IAsyncOperation<TResult>> request) where TSender : class =>
        test.Await(request(connection.GetSender<TSender>()));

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

    public byte AwaitDisconnectCode()
    {
        test.WaitUntil(() => connection.disconnectData != null);
        return Assert.IsType<DisconnectWithCode>(connection.disconnectData).code;
    }

    string IEndpoint.GetMethodName(uint hash) => _names[hash];

    IAsyncOperation IRpcHandler.ExecuteVoidMethod(uint methodNameHash, object?[] args)
    {
        if (args is [Snapshot taken])
        {
            snapshot = taken;
            pushes.Clear();
        }
        else
        {
            pushes.Add(new Pushed(_names[methodNameHash], args));
        }
        var done = new AsyncOperation();
        done.SetFinished();
        return done;
    }

    IAsyncOperation<object?> IRpcHandler.ExecuteMethodWithResult(uint methodNameHash, object?[] args) => throw new MethodForbiddenException(methodNameHash);

    void IRpcHandler.ExecuteSyncVoidMethod(uint methodNameHash, object?[] args) => throw new MethodForbiddenException(methodNameHash);
}
