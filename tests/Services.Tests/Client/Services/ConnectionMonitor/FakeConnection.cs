using QuarnMobile.AsyncOperation;
using QuarnMobile.Events;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Utilities;

namespace Services.Tests.Client.Services.ConnectionMonitor;

/// <summary>A connection whose health the test sets.</summary>
public sealed class FakeConnection : IRpcConnection
{
    public event Action<IAsyncOperation, uint>? onRpcProcessingStarted;

    public StateMachine<RpcConnectionState> state { get; } = new(RpcConnectionState.Connected, Transitions.Forward<RpcConnectionState>());
    public string id => "";
    public TimeSpan timeSinceLastActivity { get; set; }
    public IStateMachine<RpcConnectionState> stateMachine => state;
    public BaseDisconnectData? disconnectData => null;
    public IEventWithException<Action<Exception>> onUnhandledException => throw new NotSupportedException();
    public IEventWithException<Action<Exception>> onRpcException => throw new NotSupportedException();
    public IHandlers handlers => throw new NotSupportedException();

    public AsyncOperation<int> Call(uint methodHash)
    {
        var operation = new AsyncOperation<int>();
        onRpcProcessingStarted?.Invoke(operation, methodHash);
        return operation;
    }

    public void Disconnect(ICode code, byte[]? data = null) => throw new NotSupportedException();
    public T GetSender<T>() where T : class => throw new NotSupportedException();
    public IAsyncOperation SendBatch(RpcBatch batch) => throw new NotSupportedException();
    public void AddDetail(string key, object? value) => throw new NotSupportedException();
}
