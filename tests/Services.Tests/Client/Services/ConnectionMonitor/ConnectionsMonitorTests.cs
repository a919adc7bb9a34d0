using Client.Services.ConnectionMonitor;
using Net.Tests;
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;

namespace Services.Tests.Client.Services.ConnectionMonitor;

public class ConnectionsMonitorTests
{
    private const uint Slow = 5;

    private readonly ProcessorDriver _driver = new();
    private readonly ManualTimer _timer = new();
    private readonly FakeConnection _connection = new();
    private readonly ConnectionsMonitor _monitor;
    private readonly ConnectionsMonitorManager _manager;

    public ConnectionsMonitorTests()
    {
        var config = new Config(TimeSpan.FromSeconds(7), TimeSpan.FromSeconds(4), TimeSpan.FromSeconds(1));
        _monitor = new ConnectionsMonitor(new ParallelProcessor(_driver, null), _timer, config);
        _manager = new ConnectionsMonitorManager(_monitor, config, config with { sentMessageResultTimeout = TimeSpan.FromSeconds(8) });
        Assert.True(_monitor.allConnected);
        _monitor.AddConnection(_connection, new HashSet<uint> { Slow });
        Assert.False(_monitor.allConnected);
        Wait(1);
        Assert.True(_monitor.allConnected);
    }

    [Fact]
    public void ASilentLineIsNotHealthy()
    {
        _connection.timeSinceLastActivity = TimeSpan.FromSeconds(7);
        _manager.Unpause();
        Wait(1);
        Assert.True(_monitor.allConnected);
        Wait(1);
        Assert.False(_monitor.allConnected);
        _connection.timeSinceLastActivity = TimeSpan.FromSeconds(6.9);
        Wait(1);
        Assert.True(_monitor.allConnected);
    }

    [Fact]
    public void AnUnansweredCallShowsAProblem()
    {
        _connection.Call(Slow);
        Wait(4);
        Assert.True(_monitor.allConnected);
        var call = _connection.Call(1);
        Wait(3);
        Assert.True(_monitor.allConnected);
        Wait(1);
        Assert.False(_monitor.allConnected);
        _manager.SetMatchConfig();
        Assert.True(_monitor.allConnected);
        _manager.SetDefaultConfig();
        Assert.False(_monitor.allConnected);
        call.SetException(new Exception());
        Wait(1);
        Assert.True(_monitor.allConnected);
    }

    [Fact]
    public void AnEndingConnectionIsNoLongerWatched()
    {
        _connection.timeSinceLastActivity = TimeSpan.FromSeconds(10);
        Wait(1);
        Assert.False(_monitor.allConnected);
        _connection.state.SetState(RpcConnectionState.Disconnecting);
        Assert.True(_monitor.allConnected);
    }

    private void Wait(int seconds)
    {
        for (var i = 0; i < seconds; i++)
        {
            _timer.Advance(1);
            _driver.Update();
        }
    }
}
