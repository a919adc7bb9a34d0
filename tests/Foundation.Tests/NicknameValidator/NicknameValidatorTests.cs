namespace Foundation.Tests.NicknameValidator;

using NicknameValidator = Common.NicknameValidator.NicknameValidator;

public class NicknameValidatorTests
{
    private readonly NicknameValidator _validator = new(8, ["ad+min", "^x", "min$"], @"a-zA-Z0-9 \-");

    [Theory]
    [InlineData(null, typeof(NicknameValidator.EmptyNameError))]
    [InlineData("", typeof(NicknameValidator.EmptyNameError))]
    [InlineData("12345678!", typeof(NicknameValidator.TooLongNameError))]
    [InlineData("   ", typeof(NicknameValidator.NotTrimmedError))]
    [InlineData("a_b", typeof(NicknameValidator.NotAvailableSymbolsError))]
    [InlineData("Xavier", typeof(NicknameValidator.ForbiddenPatternError))]
    [InlineData("Mar-lowe", null)]
    public void TheFirstRuleThatFailsCounts(string? nickname, Type? expected)
    {
        Assert.Equal(expected == null, _validator.Validate(nickname, out var error));
        Assert.Equal(expected, error?.GetType());
    }

    [Fact]
    public void AllForbiddenPatternsAreNamed()
    {
        var error = Assert.IsType<NicknameValidator.ForbiddenPatternError>(_validator.TryGetError("ADDMIN"));
        Assert.Equal(["ad+min", "min$"], error.patternNames);
    }
}
