/*
 * Builds the layers from the bottom: clock and connector, then the RPC client, then the Network
 * that the game calls, with the connections monitor beside them. The whole stack is made in the
 * constructor from the located config, after which Update must be called each frame to drive the
 * connector. Deinitialize ends the parts that need it and leaves the object unusable.
 */
using System.Buffers;
using Client.Services.ClientLoadingProfiler;
using Client.Services.ConnectionMonitor;
using Client.Services.Network;
using Common.Network.Utilities;
using LiteNetLib.Layers;
using QuarnMobile.Exceptions;
using QuarnMobile.Math.Serialization;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Client;
using QuarnMobile.Network.DgramixAdapter;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Serialization.Binary;
using QuarnMobile.Serialization.Gzip;
using static Common.Configs.Config;

namespace Client.PlatformOrvex;

/// <summary>The network of one run, from the sockets up to the calls.</summary>
internal sealed class Transport
{
    private readonly NetworkClock _networkClock;
    private readonly Connector _connector;

    public Transport(Basics basics, PacketLayerBase? packetLayer)
    {
        // The config is read once here, so the server's address and timeouts must be settled
        // before construction.
        var (config, parallelProcessor, profiler) = (basics.config.network, basics.parallelProcessor, basics.profiler);
        var timer = new NetworkTimer(basics.platformTimer);
        var exceptionLogger = new DefaultNetworkExceptionLogger(basics.engine.log);
        var settings = new Settings
        {
            transportSettings = { disconnectTimeout = config.disconnectTimeout },
            rpcResultTimeout = config.rpcResultTimeout
        };

        // The profiler block covers the serializer and the compressor; SetUntrackedBlock closes
        // it, so that the rest is not counted as their time.
        profiler.SetBlock(ClientLoadingProfilerBlocks.CreateNetworkSerializer);
        var serializer = new Serializer(NetworkSerializationForbiddenTypeNamePrefixes, new ExceptionInfoBinarySerializer(), new MultiplierSerializer());
        // The type hashes are loaded before the serializer is given to the connection context, so
        // no connection meets it without them.
        serializer.LoadTypeHashes();
        var compressor = new OrvexCompressor(config.compressorCapacity);
        profiler.SetUntrackedBlock();

        _networkClock = new NetworkClock(parallelProcessor, basics.exceptionsHandler);
        // The connector and the connection context share one clock and one timer, which keeps
        // their times comparable.
        _connector = new Connector(
            new Context(_networkClock, timer, compressor, exceptionLogger, ArrayPool<byte>.Create(), config.netVersion, packetLayer: packetLayer));
        var rpcClient = new RpcClient(_connector, parallelProcessor, new ConnectionContext(_networkClock, timer, settings, serializer, exceptionLogger));
        network = new Network(rpcClient, config.connectingTimeout, config.requestTimeout);

        // Kept in a local because the manager gets the same default config that the monitor starts
        // with, next to the one for a match.
        var monitoring = ToMonitorConfig(config.connectionMonitoringDefault);
        connectionsMonitor = new ConnectionsMonitor(parallelProcessor, basics.platformTimer, monitoring);
        connectionsMonitorManager = new ConnectionsMonitorManager(connectionsMonitor, monitoring, ToMonitorConfig(config.connectionMonitoringMatch));
    }

    public Network network { get; }
    public ConnectionsMonitor connectionsMonitor { get; }
    public ConnectionsMonitorManager connectionsMonitorManager { get; }

    public void Update() => _connector.Update();

    public void Deinitialize()
    {
        // The monitor stops first and the clock last, because the connector was built on the clock
        // and may still use it while closing.
        connectionsMonitor.Deinitialize();
        _connector.Deinitialize();
        _networkClock.Deinitialize();
    }

    /// <summary>
    /// Positional arguments: the order must stay that of the constructor, as a mix-up of values of
    /// the same type would still compile.
    /// </summary>
    private static Services.ConnectionMonitor.Config ToMonitorConfig(Config.ConnectionMonitoring config) =>
        new(config.lastAliveTimeout, config.sentMessageResultTimeout, config.updatePeriod);
}
