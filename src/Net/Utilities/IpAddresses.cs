/*
 * Turns an IPv4 address into a number, and finds a text that stands for this host.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using QuarnMobile.Network.Application;

namespace QuarnMobile.Network.Utilities;

public static class IpAddressConverter
{
    /// <summary>Only an IPv4 address is a number.</summary>
    public static bool ConvertToUInt(IPAddress ipAddress, out uint result)
    {
        var isIPv4 = ipAddress.AddressFamily == AddressFamily.InterNetwork;
        result = isIPv4 ? BinaryPrimitives.ReadUInt32BigEndian(ipAddress.GetAddressBytes()) : 0;
        return isIPv4;
    }
}

public static class SelfIpProvider
{
    public static string GetSelfIpAddress()
    {
        var name = Dns.GetHostName();
        // Without a chosen address the host name is returned, so the result need not parse as an
        // IP.
        return HostExtensions.ChooseAddress(Dns.GetHostAddresses(name))?.ToString() ?? name;
    }
}
