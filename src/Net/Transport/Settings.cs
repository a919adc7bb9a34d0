namespace QuarnMobile.Network.Transport;

public sealed class Settings
{
    public TimeSpan pingInterval = TimeSpan.FromSeconds(3);
    public TimeSpan disconnectTimeout = TimeSpan.FromSeconds(30);

    /// <summary>How long a server keeps a connection that it hasn't let in.</summary>
    public TimeSpan admissionTimeout = TimeSpan.FromSeconds(15);

    public int packetPoolSize = 1000;
    public int maxConnectAttempts = 10;
}
