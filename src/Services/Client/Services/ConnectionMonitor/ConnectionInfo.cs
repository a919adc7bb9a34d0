/*
 * Judges one connection by its state, its silence and the age of its unanswered calls. The
 * constructor subscribes to started calls, which collect in a list. Update drops the finished ones
 * and recomputes connected, which is false until the first Update. Deinitialize ends the
 * subscription.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Platform;

namespace Client.Services.ConnectionMonitor;

/// <summary>A watched connection with the calls that it waits for.</summary>
internal sealed class ConnectionInfo
{
    private readonly IRpcConnection _rpcConnection;
    private readonly ITimer _platformTimer;
    private readonly IReadOnlySet<uint> _methodHashesToIgnore;
    /// <summary>
    /// In order of start, so the first entry is the oldest.
    /// </summary>
    private readonly List<(IAsyncOperation operation, TimeSpan startTimestamp)> _rpcOperations = [];

    public ConnectionInfo(IRpcConnection rpcConnection, ITimer platformTimer, IReadOnlySet<uint> methodHashesToIgnore)
    {
        _rpcConnection = rpcConnection;
        _platformTimer = platformTimer;
        _methodHashesToIgnore = methodHashesToIgnore;
        rpcConnection.onRpcProcessingStarted += OnRpcProcessingStarted;
    }

    /// <summary>As of the last update.</summary>
    public bool connected { get; private set; }

    public void Update(Config config)
    {
        // Finished calls go first, so that an answered one can't count as overdue. With a limit of
        // 5 s, a call started at 10 s makes the connection unhealthy from 15 s on.
        _rpcOperations.RemoveAll(rpc => rpc.operation.isFinished);
        connected = _rpcConnection.stateMachine.state == RpcConnectionState.Connected
            && _rpcConnection.timeSinceLastActivity < config.lastAliveTimeout
            && (_rpcOperations is not [var oldest, ..] || _platformTimer.timestamp < oldest.startTimestamp + config.sentMessageResultTimeout);
    }

    public void Deinitialize() => _rpcConnection.onRpcProcessingStarted -= OnRpcProcessingStarted;

    private void OnRpcProcessingStarted(IAsyncOperation operation, uint methodHash)
    {
        if (!_methodHashesToIgnore.Contains(methodHash))
            _rpcOperations.Add((operation, _platformTimer.timestamp));
    }
}
