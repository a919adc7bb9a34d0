/*
 * Opens the gzip stream for BaseCompressor with a numeric zlib level, 5 for Optimal and 1 for
 * Fastest.
 */
using System.IO.Compression;

namespace QuarnMobile.Serialization.Gzip;

public sealed class OrvexCompressor(int bufferCapacity) : BaseCompressor(bufferCapacity)
{
    protected override GZipStream OpenWriter(Stream output, ICompressor.Level level)
    {
        var zlibLevel = level switch
        {
            ICompressor.Level.Optimal => 5,
            ICompressor.Level.Fastest => 1,
            _ => throw UnknownLevel(level)
        };
        // Disposing the gzip stream writes its end, and leaveOpen keeps output usable after that.
        return new GZipStream(output, new ZLibCompressionOptions { CompressionLevel = zlibLevel }, leaveOpen: true);
    }
}
