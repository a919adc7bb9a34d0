using System.Reflection;
using System.Text.Json.Nodes;
using Common.SignIn;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Utilities;

namespace LocalServer;

/// <param name="dataFolder">Where the database lies.</param>
public sealed record ServerOptions(string dataFolder, TimeProvider clock, Random random, ILogger logger)
{
    /// <summary>0 for any free one.</summary>
    public ushort port { get; init; }

    /// <summary>Where whoever runs the server serves <see cref="Server.web"/>.</summary>
    public string webUrl { get; init; } = "http://127.0.0.1";

    public static int gameNetVersion { get; } = JsonNode.Parse(new FileSystemDriver().LoadText("PlatformConfig"))!["network"]!["netVersion"]!.GetValue<int>();

    /// <summary>Only games with the same one are let in.</summary>
    public int netVersion { get; init; } = gameNetVersion;

    public bool allowsCheats { get; init; }

    /// <summary>Features, services and content from outside this project.</summary>
    public Type[] extraTypes { get; init; } = [];
}

/// <summary>All of the game's servers for one data folder. Nothing happens but inside <see cref="Update"/>.</summary>
public sealed class Server : IDisposable
{
    private readonly Dictionary<Type, Service> _services = [];
    private readonly Queue<Action> _beforeCommit = [];
    private bool _isInTransaction;

    public Server(ServerOptions options)
    {
        this.options = options;
        catalog = new Catalog(options.extraTypes);
        content = new Content(catalog.contentFiles);
        requests = new Requests(catalog.features);
        signInTokens = new SignInTokens(options.dataFolder, options.clock);
        database = new Database(Path.Combine(options.dataFolder, "server.db"));
        network = new ServerNetwork(options.clock, options.netVersion, Report);
        try
        {
            calendar = new Calendar(options.clock, database);
            accounts = new Accounts(this);
            web = new WebRoutes(this);
            foreach (var type in catalog.services)
                Resolve(type);
            host = network.Listen(new Entrance(this), new Authorization(this), options.port);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>A player's request, by its full name, is about to be served. A subscriber that throws refuses it.</summary>
    public event Action<Account, string>? onRequest;

    public ServerOptions options { get; }
    public Content content { get; }
    public Database database { get; }
    public ServerNetwork network { get; }
    public Calendar calendar { get; }
    public Accounts accounts { get; }
    public WebRoutes web { get; }
    public SignInTokens signInTokens { get; }

    /// <summary>Serves both logins and players.</summary>
    public Host host { get; }

    public Random random => options.random;
    public ITimer timer => network.timer;

    internal Catalog catalog { get; }
    internal Requests requests { get; }

    public T Get<T>() where T : Service => (T)Resolve(typeof(T));

    public void Update()
    {
        network.Update();
        foreach (var service in _services.Values)
            Guard(service.Update);
    }

    /// <summary>Stores all that the action changes, in any account, then sends its pushes; or, if it throws, does neither.</summary>
    public T Transact<T>(Func<T> action)
    {
        if (_isInTransaction)
            return action();
        T result;
        _isInTransaction = true;
        try
        {
            database.Begin();
            result = action();
            while (_beforeCommit.TryDequeue(out var last))
                last();
            accounts.Save();
            database.Commit();
        }
        catch
        {
            accounts.EndTransaction(isCommitted: false);
            database.RollBack();
            calendar.ReadOffset();
            throw;
        }
        finally
        {
            _isInTransaction = false;
            _beforeCommit.Clear();
        }
        accounts.EndTransaction(isCommitted: true);
        return result;
    }

    public void Transact(Action action) => Transact(() =>
    {
        action();
        return true;
    });

    /// <summary>Runs as the last step of the open transaction, to sum up what happened in it.</summary>
    public void BeforeCommit(Action action) => _beforeCommit.Enqueue(action);

    public void Dispose()
    {
        network.Dispose();
        database.Dispose();
    }

    internal void RequireTransaction()
    {
        if (!_isInTransaction)
            throw new InvalidOperationException("An account is read and changed only inside a transaction");
    }

    internal void Announce(Account account, string request) => onRequest?.Invoke(account, request);

    /// <summary>Logs what is a fault of ours. A refusal is none, nor is a player who leaves without waiting for an answer.</summary>
    internal void Report(Exception exception)
    {
        if (exception is UnexpectedException or not (BaseProtocolException or RpcResultAckInterruptedException or RpcResultAckTimeoutException))
            options.logger.Log(Severity.Error, new LogData(exception));
    }

    internal void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Report(exception);
        }
    }

    internal object Construct(Type type)
    {
        var constructor = type.GetConstructors().Single();
        object[] arguments = [.. constructor.GetParameters().Select(parameter => Resolve(parameter.ParameterType))];
        return constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }

    internal object Resolve(Type type)
    {
        if (type == typeof(Server))
            return this;
        if (!type.IsSubclassOf(typeof(Service)))
            return content.Get(type);
        return _services.GetValueOrDefault(type) ?? (_services[type] = (Service)Construct(type));
    }
}
