/*
 * Checks that generated identifiers pass validation, which accepts exactly 32 hexadecimal digits
 * in either case and refuses null, dashes and any other length.
 */
namespace Foundation.Tests.Guid;

using Guid = QuarnMobile.Guid.Guid;

public class GuidTests
{
    [Fact]
    public void GeneratedIdentifierIsValid() => Assert.True(Guid.Validate(Guid.Generate()));

    [Theory]
    [InlineData("0123456789abcdefABCDEF0123456789", true)]
    [InlineData("0123456789abcdefABCDEF012345678", false)]
    [InlineData("g123456789abcdefABCDEF0123456789", false)]
    [InlineData("01234567-89ab-cdef-ABCD-EF0123456789", false)]
    [InlineData(null, false)]
    public void IdentifierHas32HexadecimalDigits(string? text, bool isValid) => Assert.Equal(isValid, Guid.Validate(text));
}
