/*
 * Packs and unpacks gzip data through two memory streams that are kept and reused between calls,
 * so calls on one instance must not overlap. Subclasses supply the gzip writer for a level through
 * OpenWriter. The Decompress methods go through Unpack, which limits the size and checks the
 * trailer, and then copy the content out of the shared buffer.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace QuarnMobile.Serialization.Gzip;

/// <summary>Gzip over the platform's stream, with the two cases that stream gets wrong: empty and truncated data.</summary>
public abstract class BaseCompressor(int bufferCapacity) : ICompressor, IDisposable
{
    /// <summary>Several times the largest message, the login's snapshot; a small hostile one could otherwise unpack to any size.</summary>
    public const int MaxDecompressedLength = 2 << 20;

    private const int HeaderLength = 10;
    /// <summary>
    /// The trailer holds the CRC-32 of the content and then its length, four bytes each.
    /// </summary>
    private const int TrailerLength = 8;

    /// <summary>
    /// Returned by Compress when the gzip stream wrote nothing, as a copy each time so that callers
    /// can't change this one.
    /// </summary>
    private static readonly byte[] _emptyMember = [0x1F, 0x8B, 8, 0, 0, 0, 0, 0, 0, 0xFF, 3, 0, 0, 0, 0, 0, 0, 0, 0, 0];

    private readonly MemoryStream _memStream = new(bufferCapacity);
    private readonly MemoryStream _packedStream = new();
    private bool _disposed;

    public byte[] Compress(byte[] input, ICompressor.Level level)
    {
        using var stream = new MemoryStream(input);
        return Compress(stream, level);
    }

    public byte[] Compress(Stream input, ICompressor.Level level)
    {
        ThrowIfDisposed();
        _memStream.SetLength(0);
        // The writer must be closed before the result is taken, since closing it flushes the last
        // block and the trailer.
        using (var gzip = OpenWriter(_memStream, level))
            input.CopyTo(gzip);
        return _memStream.Length == 0 ? [.. _emptyMember] : _memStream.ToArray();
    }

    public byte[] Decompress(byte[] input)
    {
        using var stream = new MemoryStream(input);
        return Decompress(stream);
    }

    public byte[] Decompress(Stream input) => Unpack(input, MaxDecompressedLength).ToArray();

    /// <summary>
    /// The factory may return a larger array, as the segment covers just the content; a shorter one
    /// makes CopyTo throw.
    /// </summary>
    public ArraySegment<byte> Decompress(Stream input, Func<int, byte[]> bufferFactory, int maxLength = MaxDecompressedLength)
    {
        var content = Unpack(input, maxLength);
        var buffer = bufferFactory(content.Length);
        content.CopyTo(buffer);
        return new ArraySegment<byte>(buffer, 0, content.Length);
    }

    public void Dispose()
    {
        _memStream.Dispose();
        _packedStream.Dispose();
        _disposed = true;
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// The writer must leave output open, because Compress reads the stream after closing the
    /// writer and reuses it in later calls.
    /// </summary>
    protected abstract GZipStream OpenWriter(Stream output, ICompressor.Level level);

    protected static ArgumentOutOfRangeException UnknownLevel(ICompressor.Level level) => new(nameof(level), level, null);

    private void ThrowIfDisposed()
    {
        if (_disposed)
            throw new ObjectDisposedException(GetType().Name);
    }

    /// <summary>
    /// The result points into _memStream's buffer and holds only until the next call, so callers
    /// copy it at once.
    /// </summary>
    private ReadOnlySpan<byte> Unpack(Stream input, int maxLength)
    {
        ThrowIfDisposed();
        _packedStream.SetLength(0);
        // Copied whole, so that the trailer can be looked at after unpacking, even if input can't
        // seek.
        input.CopyTo(_packedStream);
        _packedStream.Position = 0;
        _memStream.SetLength(0);

        using (var gzip = new GZipStream(_packedStream, CompressionMode.Decompress, leaveOpen: true))
        {
            Span<byte> chunk = stackalloc byte[4096];
            for (int count; (count = gzip.Read(chunk)) > 0;)
            {
                // Checked before the chunk is stored, so the stream doesn't grow past the limit;
                // content of exactly maxLength bytes passes.
                if (_memStream.Length + count > maxLength)
                    throw new InvalidDataException("Decompressed data is too long");
                _memStream.Write(chunk[..count]);
            }
        }

        var packed = _packedStream.GetBuffer().AsSpan(0, (int)_packedStream.Length);
        var content = _memStream.GetBuffer().AsSpan(0, (int)_memStream.Length);
        // The length test comes first, as slicing the trailer from fewer than 8 bytes would throw
        // another exception.
        if (packed.Length < HeaderLength + TrailerLength || !IsTrailerOf(content, packed[^TrailerLength..]))
            throw new InvalidDataException("Compressed data is truncated or damaged");
        return content;
    }

    private static bool IsTrailerOf(ReadOnlySpan<byte> content, ReadOnlySpan<byte> trailer) =>
        BinaryPrimitives.ReadUInt32LittleEndian(trailer) == Crc32.Compute(content) &&
        BinaryPrimitives.ReadInt32LittleEndian(trailer[4..]) == content.Length;
}
