namespace QuarnMobile.Network.Transport;

public sealed class Settings
{
    public TimeSpan pingInterval = TimeSpan.FromSeconds(3);
    public TimeSpan disconnectTimeout = TimeSpan.FromSeconds(30);
    public int packetPoolSize = 1000;
    public int maxConnectAttempts = 10;
}
