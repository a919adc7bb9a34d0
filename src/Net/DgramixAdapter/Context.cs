using System.Buffers;
using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Serialization.Gzip;

namespace QuarnMobile.Network.DgramixAdapter;

/// <summary>What all connections of a connector or a listener share.</summary>
public sealed record Context(
    IClock clock,
    ITimer timer,
    ICompressor compressor,
    IExceptionLogger exceptionLogger,
    ArrayPool<byte> bytesArrayPool,
    int netVersion,
    IMonitor? monitor = null);
