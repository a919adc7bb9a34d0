using QuarnMobile.Platform;

namespace Foundation.Tests.Platform;

public sealed class CommandLineArgumentsTests
{
    public CommandLineArgumentsTests() => CommandLineArguments.arguments = ["-quiet", "-port", "7700", "-day", "Monday", "-last"];

    [Theory]
    [InlineData("-port", "7700")]
    [InlineData("-quiet", "")]
    [InlineData("-last", "")]
    [InlineData("-missing", "")]
    public void AValueFollowsItsKeyAndIsNoKey(string key, string expected)
    {
        Assert.Equal(expected != "", CommandLineArguments.GetStringValue(key, out var value));
        Assert.Equal(expected, value);
    }

    [Fact]
    public void ValuesAreParsed()
    {
        CommandLineArguments.GetUshortValue("-port", out var port);
        CommandLineArguments.GetEnumValue("-day", out DayOfWeek day);

        Assert.Equal((7700, DayOfWeek.Monday), ((int)port, day));
        Assert.Throws<FormatException>(() => CommandLineArguments.GetIntValue("-day", out _));
    }
}
