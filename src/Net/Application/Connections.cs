using QuarnMobile.AsyncOperation;
using QuarnMobile.Events;
using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Serialization.Binary;

namespace QuarnMobile.Network.Application;

using AsyncOperation = AsyncOperation.AsyncOperation;

public interface IRpcConnection
{
    /// <summary>Every call that this side sends, with its method's hash.</summary>
    event Action<IAsyncOperation, uint>? onRpcProcessingStarted;

    string id { get; }
    TimeSpan timeSinceLastActivity { get; }
    IStateMachine<RpcConnectionState> stateMachine { get; }

    /// <summary>Why the connection ended; null until it has.</summary>
    BaseDisconnectData? disconnectData { get; }

    /// <summary>Failures that no single call is to blame for.</summary>
    IEventWithException<Action<Exception>> onUnhandledException { get; }

    /// <summary>Failed calls, incoming and outgoing.</summary>
    IEventWithException<Action<Exception>> onRpcException { get; }

    IHandlers handlers { get; }

    void Disconnect(ICode code, byte[]? data = null);

    /// <summary>The sender of a protocol, given by its sending side. Ask once and keep it.</summary>
    T GetSender<T>() where T : class;

    IAsyncOperation SendBatch(RpcBatch batch);

    /// <summary>Adds to what every exception reported by this connection carries.</summary>
    void AddDetail(string key, object? value);
}

public enum RpcConnectionState
{
    Connecting,
    Connected,
    Disconnecting,
    Disconnected
}

/// <summary>What all connections of a program share.</summary>
public sealed record ConnectionContext(
    IClock clock,
    ITimer timer,
    Settings settings,
    Serializer serializer,
    IExceptionLogger exceptionLogger,
    IMonitor? monitor = null);

public sealed class Settings
{
    public Transport.Settings transportSettings = new();

    /// <summary>How long a call waits for its result, and a result for the word that it has arrived.</summary>
    public TimeSpan rpcResultTimeout = TimeSpan.FromSeconds(30);

    public TimeSpan rpcResultTimeoutMonitorPeriod = TimeSpan.FromSeconds(5);

    /// <summary>How many calls of one connection are served in a tick, before it is the others' turn. A batch can't be longer.</summary>
    public int callsPerTurn = 10_000;
}

/// <summary>Finishes when the server has let the connection in.</summary>
public interface IConnectOperation : IAsyncOperation
{
    IRpcConnection connection { get; }
}

internal sealed class ConnectOperation(IRpcConnection connection) : AsyncOperation, IConnectOperation
{
    public IRpcConnection connection { get; } = connection;
}
