using QuarnMobile.Serialization;

namespace Protocols.Tests;

public class TypeCodesTests
{
    /// <summary>Messages name types by these codes; of two types with one code the second could never arrive.</summary>
    [Fact]
    public void NoTwoTypesShareACode() =>
        Assert.Empty(KnownTypes.names.Distinct().GroupBy(Crc32.Compute).Where(group => group.Count() > 1).SelectMany(group => group));
}
