/*
 * Checks how hosts are parsed from text, how one address is chosen among several and how a failed
 * name lookup is reported.
 */
using System.Net;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Network.Application;

namespace Net.Tests.Application;

public class HostTests
{
    [Fact]
    public void HostsAreReadFromTexts()
    {
        Assert.Equal(new Host("name", 80), HostExtensions.Parse("name:80"));
        Assert.Equal(new Host("https://name", 443), HostExtensions.NewHttps("name"));
        Assert.Equal(new Host("https://name", 443), HostExtensions.NewHttps("https://name"));
        // 65535 is the highest port, so 65536 is the first to overflow.
        Assert.Throws<OverflowException>(() => HostExtensions.Parse("name:65536"));
    }

    [Theory]
    [InlineData("::1 10.0.0.1 10.0.0.2", "10.0.0.1")]
    [InlineData("::1 ::2", "::1")]
    [InlineData("", null)]
    public void TheOlderKindOfAddressIsPreferred(string addresses, string? chosen) => Assert.Equal(
        chosen,
        HostExtensions.ChooseAddress([.. addresses.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(IPAddress.Parse)])?.ToString());

    [Fact]
    public void AnUnknownNameIsAFailureOfItsOwn()
    {
        using var loopback = new Loopback();
        // The invalid top-level domain is reserved and does not resolve.
        var lookup = loopback.processor.StartAsyncOperation<QuarnMobile.Network.Transport.ServerAddress>(new Host("no.such.host.invalid", 1).ResolveHost);
        loopback.RunUntil(() => lookup.isFinished);
        Assert.IsType<ResolveHostException>(lookup.exception);
    }
}
