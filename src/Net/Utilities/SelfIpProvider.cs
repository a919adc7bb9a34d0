/*
 * Resolves this host's own name and returns a chosen address as text, or the name if none is
 * chosen.
 */
using System.Net;
using QuarnMobile.Network.Application;

namespace QuarnMobile.Network.Utilities;

public static class SelfIpProvider
{
    public static string GetSelfIpAddress()
    {
        var name = Dns.GetHostName();
        return HostExtensions.ChooseAddress(Dns.GetHostAddresses(name))?.ToString() ?? name;
    }
}
