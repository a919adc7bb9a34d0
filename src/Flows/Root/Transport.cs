using System.Buffers;
using Client.Services.ClientLoadingProfiler;
using Client.Services.Network;
using Common.Network.Utilities;
using LiteNetLib.Layers;
using Orvex;
using QuarnMobile.Exceptions;
using QuarnMobile.Math.Serialization;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Client;
using QuarnMobile.Network.DgramixAdapter;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;
using QuarnMobile.Serialization.Binary;
using QuarnMobile.Serialization.Gzip;
using static Common.Configs.Config;

namespace Client.PlatformOrvex;

/// <summary>The network of one run, from the sockets up to the calls.</summary>
internal sealed class Transport
{
    private readonly NetworkClock _networkClock;
    private readonly Connector _connector;

    public Transport(
        Config.Network config,
        QuarnMobile.Platform.ITimer platformTimer,
        IProcessor parallelProcessor,
        IExceptionHandler exceptionHandler,
        Log log,
        PacketLayerBase? packetLayer,
        ClientLoadingProfiler profiler)
    {
        var timer = new NetworkTimer(platformTimer);
        var exceptionLogger = new DefaultNetworkExceptionLogger(log);
        var settings = new Settings { transportSettings = { disconnectTimeout = config.disconnectTimeout }, rpcResultTimeout = config.rpcResultTimeout };

        profiler.SetBlock(ClientLoadingProfilerBlocks.CreateNetworkSerializer);
        var serializer = new Serializer(NetworkSerializationForbiddenTypeNamePrefixes, new ExceptionInfoBinarySerializer(), new MultiplierSerializer());
        serializer.LoadTypeHashes();
        var compressor = new OrvexCompressor(config.compressorCapacity);
        profiler.SetUntrackedBlock();

        _networkClock = new NetworkClock(parallelProcessor, exceptionHandler);
        _connector = new Connector(
            new Context(_networkClock, timer, compressor, exceptionLogger, ArrayPool<byte>.Create(), config.netVersion, packetLayer: packetLayer));
        var rpcClient = new RpcClient(_connector, parallelProcessor, new ConnectionContext(_networkClock, timer, settings, serializer, exceptionLogger));
        network = new Network(rpcClient, config.connectingTimeout, config.requestTimeout);
    }

    public Network network { get; }

    public void Update() => _connector.Update();

    public void Deinitialize()
    {
        _connector.Deinitialize();
        _networkClock.Deinitialize();
    }
}
