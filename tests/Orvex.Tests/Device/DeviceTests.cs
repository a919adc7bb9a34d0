namespace Orvex;

public class DeviceTests
{
    [Theory]
    [InlineData("https://example.com/rules?a=1", true)]
    [InlineData("http://example.com", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("example.com", false)]
    [InlineData("", false)]
    public void OnlyWebAddressesAreOpened(string address, bool opens)
        => Assert.Equal(opens, new Device().OpenAddress(address));
}
