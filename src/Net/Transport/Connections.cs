using QuarnMobile.Events;
using QuarnMobile.Network.Utilities;

namespace QuarnMobile.Network.Transport;

/// <summary>One connection that carries whole messages, at either of its ends.</summary>
public interface IClient
{
    IVersion version { get; }
    bool hasReceivedMessages { get; }
    IStateMachine<ClientState> stateMachine { get; }

    /// <summary>Since the last reliable message from the other side.</summary>
    TimeSpan timeSinceLastActivity { get; }

    /// <summary>Null until the connection has ended.</summary>
    IDisconnectData? disconnectData { get; }

    /// <summary>Failures that come too late to end the connection.</summary>
    IEventWithException<Action<Exception>> onUnhandledException { get; }

    /// <summary>While it says no, a long message ends the connection, and so does time.</summary>
    Func<bool> isPeerLetIn { get; set; }

    void Disconnect(byte[]? data);
    void Send(byte[] message);
    void SendUnreliably(byte[] message);

    /// <summary>The oldest received message; it is valid until <see cref="PopMessage"/>.</summary>
    ArraySegment<byte> PeekMessage();

    void PopMessage();
}

public enum ClientState
{
    Connecting,
    Connected,
    Disconnecting,
    Disconnected
}

/// <summary>The protocol versions of both sides; only equal ones connect.</summary>
public interface IVersion
{
    int localVersion { get; }
    int? remoteVersion { get; }
}

public interface IConnector
{
    IClient Connect(ServerAddress serverAddress, Settings settings);
}

public interface IListener
{
    bool hasNewlyConnectedClients { get; }
    IClient PopClient();
}

public readonly struct ServerAddress(string ip, ushort port)
{
    public readonly string ip = ip;
    public readonly ushort port = port;

    public override string ToString() => $"{ip}:{port}";
}

public sealed class Settings
{
    public TimeSpan pingInterval = TimeSpan.FromSeconds(3);
    public TimeSpan disconnectTimeout = TimeSpan.FromSeconds(30);

    /// <summary>How long a server keeps a connection that it hasn't let in.</summary>
    public TimeSpan admissionTimeout = TimeSpan.FromSeconds(15);

    public int packetPoolSize = 1000;
    public int maxConnectAttempts = 10;
}
