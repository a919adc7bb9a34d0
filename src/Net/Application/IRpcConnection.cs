using QuarnMobile.AsyncOperation;
using QuarnMobile.Events;
using QuarnMobile.Network.Utilities;

namespace QuarnMobile.Network.Application;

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
