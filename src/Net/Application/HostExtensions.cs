using System.Collections;
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application;

public static class HostExtensions
{
    /// <summary>Reads "name:port".</summary>
    public static Host Parse(string hostString)
    {
        var parts = hostString.Split(':');
        return new Host(parts[0], ushort.Parse(parts[1], CultureInfo.InvariantCulture));
    }

    public static Host NewHttps(string address) => new(WithPrefix(address, "https://"), 443);

    public static Host NewHttp(string address) => new(WithPrefix(address, "http://"), 80);

    public static IEnumerator ResolveHost(this Host host, AsyncResult<ServerAddress> asyncResult)
    {
        var lookup = Dns.GetHostAddressesAsync(host.name);
        while (!lookup.IsCompleted)
            yield return null;
        if (!lookup.IsCompletedSuccessfully)
            throw new ResolveHostException(lookup.Exception?.InnerException);
        var address = ChooseAddress(lookup.Result)
            ?? throw new Exception("Failed to resolve host name") { Data = { ["HostName"] = host.name } };
        asyncResult.Set(new ServerAddress(address.ToString(), host.port));
    }

    internal static IPAddress? ChooseAddress(IPAddress[] addresses) =>
        addresses.FirstOrDefault(address => address.AddressFamily == AddressFamily.InterNetwork)
        ?? addresses.FirstOrDefault(address => address.AddressFamily == AddressFamily.InterNetworkV6);

    private static string WithPrefix(string address, string prefix) =>
        address.StartsWith(prefix, StringComparison.Ordinal) ? address : prefix + address;
}
