namespace QuarnMobile.Serialization.Gzip;

public interface ICompressor
{
    byte[] Compress(byte[] input, Level level);
    byte[] Compress(Stream input, Level level);
    byte[] Decompress(byte[] input);
    byte[] Decompress(Stream input);

    /// <summary>Decompresses to the start of a buffer of at least the asked length, which the factory supplies.</summary>
    ArraySegment<byte> Decompress(Stream input, Func<int, byte[]> bufferFactory, int maxLength = BaseCompressor.MaxDecompressedLength);

    public enum Level
    {
        Optimal = 0,
        Fastest = 1
    }
}
