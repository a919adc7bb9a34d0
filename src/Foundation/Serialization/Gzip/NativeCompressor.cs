/*
 * Opens the gzip stream for BaseCompressor, with the platform's CompressionLevel of the same name
 * as the Level asked for.
 */
using System.IO.Compression;

namespace QuarnMobile.Serialization.Gzip;

public sealed class NativeCompressor(int bufferCapacity) : BaseCompressor(bufferCapacity)
{
    /// <summary>
    /// A gzip stream writes its end only when disposed; leaveOpen keeps output usable after that.
    /// </summary>
    protected override GZipStream OpenWriter(Stream output, ICompressor.Level level) => level switch
    {
        ICompressor.Level.Optimal => new GZipStream(output, CompressionLevel.Optimal, leaveOpen: true),
        ICompressor.Level.Fastest => new GZipStream(output, CompressionLevel.Fastest, leaveOpen: true),
        _ => throw UnknownLevel(level)
    };
}
