using System.Buffers;
using LiteNetLib.Layers;
using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Serialization.Gzip;

namespace QuarnMobile.Network.DgramixAdapter;

/// <summary>What all connections of a connector or a listener share.</summary>
/// <param name="packetLayer">What every datagram passes in place of the plain checksum; both sides must agree on it.</param>
public sealed record Context(
    IClock clock,
    ITimer timer,
    ICompressor compressor,
    IExceptionLogger exceptionLogger,
    ArrayPool<byte> bytesArrayPool,
    int netVersion,
    IMonitor? monitor = null,
    PacketLayerBase? packetLayer = null);
