/*
 * Keeps a list of watched connections and refreshes their health in an endless process, with a
 * pause of updatePeriod between passes. AddConnection puts one in, and its next state change,
 * whatever it is, takes it out. allConnected reads the results of the last refresh, so a new
 * connection counts as unhealthy until one has run. Deinitialize stops the process and drops the
 * rest.
 */
using System.Collections;
using QuarnMobile.Network.Application;
using QuarnMobile.Platform;
using QuarnMobile.Processes;

namespace Client.Services.ConnectionMonitor;

/// <summary>Knows whether the server connections are healthy. One is watched until its state changes.</summary>
public sealed class ConnectionsMonitor
{
    private readonly ITimer _platformTimer;
    private readonly List<ConnectionInfo> _connections = [];
    private readonly IProcessHandler _processHandler;
    private Config _config;
    private bool _skipNextUpdate;

    public ConnectionsMonitor(IProcessor parallelProcessor, ITimer platformTimer, Config config)
    {
        _platformTimer = platformTimer;
        _config = config;
        // Process reads _config, so that is set before the start.
        _processHandler = parallelProcessor.StartProcess(Process);
    }

    /// <summary>
    /// True when nothing is watched.
    /// </summary>
    public bool allConnected => _connections.All(connection => connection.connected);

    public void AddConnection(IRpcConnection rpcConnection, IReadOnlySet<uint> methodHashesToIgnore)
    {
        var connection = new ConnectionInfo(rpcConnection, _platformTimer, methodHashesToIgnore);
        _connections.Add(connection);
        rpcConnection.stateMachine.onStateChanged.Subscribe(_ =>
        {
            connection.Deinitialize();
            _connections.Remove(connection);
        });
    }

    public void SetConfig(Config config)
    {
        _config = config;
        // Applies the new limits at once instead of after the current pause, even when a skip is
        // pending.
        Update();
    }

    /// <summary>After a pause of the game no connection has had a chance to show that it lives.</summary>
    public void SkipNextUpdate() => _skipNextUpdate = true;

    public void Deinitialize()
    {
        _processHandler.Interrupt();
        _connections.ForEach(connection => connection.Deinitialize());
        _connections.Clear();
    }

    private IEnumerator Process()
    {
        while (true)
        {
            if (!_skipNextUpdate)
                Update();
            // A skip covers one pass, during which the connections keep their earlier result.
            _skipNextUpdate = false;
            yield return _platformTimer.CreateDelay(_config.updatePeriod);
        }
    }

    private void Update() => _connections.ForEach(connection => connection.Update(_config));
}
