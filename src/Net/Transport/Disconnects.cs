namespace QuarnMobile.Network.Transport;

/// <summary>How a connection ended. Neither is set when this side asked for the end.</summary>
public interface IDisconnectData
{
    Exception? exception { get; }

    /// <summary>What the other side sent with its own request to end.</summary>
    byte[]? receivedData { get; }
}

/// <summary>The first byte that a side sends when it ends a connection.</summary>
public enum DisconnectReason
{
    Unknown,
    Timeout,
    InternalError,
    DisconnectCalled
}

public sealed class ConnectionLostException : Exception
{
    public ConnectionLostException(string details) => Data["Details"] = details;
}

/// <summary>The other side failed.</summary>
public sealed class RemoteInternalErrorException : Exception;

/// <summary>The connection ended and nobody said why.</summary>
public sealed class UnknownDisconnectException : Exception;

/// <summary>The server is full.</summary>
public sealed class MaxConnectionsCountReachedException : Exception;

/// <summary>The server speaks an older version of the protocol.</summary>
public sealed class ClientIsNewerException : Exception;

/// <summary>The server speaks a newer version of the protocol.</summary>
public sealed class ClientIsOlderException : Exception;
