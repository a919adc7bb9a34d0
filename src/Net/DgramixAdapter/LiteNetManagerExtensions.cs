using LiteNetLib;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.DgramixAdapter;

internal static class LiteNetManagerExtensions
{
    /// <summary>Passes on every path, so packets never depend on a search for the line's own limit.</summary>
    private const int PacketSize = 576;

    public static void Apply(this LiteNetManager netManager, Settings settings)
    {
        netManager.MtuOverride = PacketSize;
        netManager.AutoRecycle = true;
        netManager.MaxConnectAttempts = settings.maxConnectAttempts;
        netManager.DisconnectTimeout = (int)settings.disconnectTimeout.TotalMilliseconds;
        netManager.PacketPoolSize = settings.packetPoolSize;
        netManager.PingInterval = (int)settings.pingInterval.TotalMilliseconds;
    }
}
