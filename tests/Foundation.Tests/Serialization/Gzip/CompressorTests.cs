using System.IO.Compression;
using System.Text;
using QuarnMobile.Serialization.Gzip;

namespace Foundation.Tests.Serialization.Gzip;

public class CompressorTests
{
    public static TheoryData<BaseCompressor> compressors => [new OrvexCompressor(16), new NativeCompressor(16)];

    [Theory, MemberData(nameof(compressors), DisableDiscoveryEnumeration = true)]
    public void CompressedDataReadsBack(BaseCompressor compressor)
    {
        foreach (var text in new[] { "", "a", string.Concat(Enumerable.Repeat("corner pocket ", 5000)) })
        {
            var input = Encoding.UTF8.GetBytes(text);
            var packed = compressor.Compress(input, ICompressor.Level.Optimal);
            Assert.Equal(input, compressor.Decompress(packed));
            Assert.Equal(input, compressor.Decompress(compressor.Compress(input, ICompressor.Level.Fastest)));

            var segment = compressor.Decompress(new MemoryStream(packed), length => new byte[length + 100]);
            Assert.Equal((0, input.Length), (segment.Offset, segment.Count));
            Assert.Equal(input, segment.ToArray());
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(10)]
    [InlineData(21)]
    public void TruncatedDataIsRefused(int length)
    {
        var compressor = new OrvexCompressor(16);
        var packed = compressor.Compress("a message that was cut off"u8.ToArray(), ICompressor.Level.Optimal);
        Assert.Throws<InvalidDataException>(() => compressor.Decompress(packed[..length]));
        Assert.Throws<InvalidDataException>(() => compressor.Decompress(packed[..^1]));
    }

    [Fact]
    public void DataThatUnpacksWithoutEndIsRefused()
    {
        using var bomb = new MemoryStream();
        using (var gzip = new GZipStream(bomb, CompressionLevel.Fastest, leaveOpen: true))
        {
            var zeros = new byte[1 << 20];
            for (var length = 0; length <= BaseCompressor.MaxDecompressedLength; length += zeros.Length)
                gzip.Write(zeros);
        }
        Assert.Throws<InvalidDataException>(() => new OrvexCompressor(16).Decompress(bomb.ToArray()));
    }

    [Fact]
    public void WrongUseIsRefused()
    {
        var compressor = new OrvexCompressor(16);
        Assert.Equal("level", Assert.Throws<ArgumentOutOfRangeException>(() => compressor.Compress([1], (ICompressor.Level)2)).ParamName);
        compressor.Dispose();
        compressor.Dispose();
        Assert.Equal("OrvexCompressor", Assert.Throws<ObjectDisposedException>(() => compressor.Decompress([])).ObjectName);
    }
}
