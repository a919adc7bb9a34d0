using System.Collections;
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application;

/// <summary>A server by name, or by address, before the name is resolved.</summary>
public sealed class Host(string name, ushort port) : IEquatable<Host>
{
    public readonly string name = name;
    public readonly ushort port = port;

    public static bool operator ==(Host? left, Host? right) => left?.Equals(right) ?? right is null;

    public static bool operator !=(Host? left, Host? right) => !(left == right);

    public bool Equals(Host? other) => other is not null && name == other.name && port == other.port;

    public override bool Equals(object? obj) => Equals(obj as Host);

    public override int GetHashCode() => HashCode.Combine(name, port);

    public override string ToString() => $"{name}:{port}";
}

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
