using QuarnMobile.Serialization;

namespace Foundation.Tests.Serialization;

public class Crc32Tests
{
    [Theory]
    [InlineData("", 0)]
    [InlineData("123456789", 0xCBF43926)]
    [InlineData("System.Int32", 0xABFC272F)]
    public void IsTheStandardChecksum(string text, uint expected) => Assert.Equal(expected, Crc32.Compute(text));

    [Fact]
    public void TextCountsAsItsUtf8Bytes() => Assert.Equal(Crc32.Compute([0xC3, 0xA9]), Crc32.Compute("é"));
}
