/*
 * Checks a 128 bit hash against known SpookyHash values, its text form and the way it takes in a
 * radius. A hash starts from default, and an append returns the next value.
 */
using Quelnum;

namespace Billiard.Physics;

public sealed class Hash128Tests
{
    // lengths around the block sizes of 8, 16 and 32 bytes; the bytes count up from 128
    [Theory]
    [InlineData(0, "1909f56b")]
    [InlineData(1, "261dde70")]
    [InlineData(3, "bf5fbc35")]
    [InlineData(4, "79b22382")]
    [InlineData(7, "33a2f1f9")]
    [InlineData(8, "823919ee")]
    [InlineData(12, "dad1235f")]
    [InlineData(15, "f901ec83")]
    [InlineData(16, "6c7374f2")]
    [InlineData(17, "dfc09a7e")]
    [InlineData(31, "7cca7b02")]
    [InlineData(32, "b6c8cfe5")]
    [InlineData(39, "a6375785")]
    public void GivesTheBitsOfSpookyHash(int length, string start)
    {
        // The longest case ends at 128 + 38 = 166, so the values fit into a byte.
        var bytes = Enumerable.Range(128, length).Select(value => (byte)value).ToArray();
        Assert.StartsWith(start, default(Hash128).AppendAll<byte>(bytes).ToString());
    }

    [Fact]
    public void ReadsItsOwnText()
    {
        var hash = default(Hash128).Append(1).Append(2);
        Assert.Equal(hash, Hash128.Parse(hash.ToString()));
        Assert.Throws<FormatException>(() => Hash128.Parse("1909f56b"));
    }

    /// <summary>
    /// The raw integer 0x3d000000 is 1023410176, and that number as a float has the bits
    /// 0x4e740000, which are what is hashed.
    /// </summary>
    [Fact]
    public void TakesTheBitsOfARadiusForANumber() =>
        Assert.Equal(default(Hash128).Append(0x4e740000), default(Hash128).AppendRadius(quelnum.FromRaw(0x3d000000)));
}
