namespace QuarnMobile.Network.Transport;

/// <summary>How a connection ended. Neither is set when this side asked for the end.</summary>
public interface IDisconnectData
{
    Exception? exception { get; }

    /// <summary>What the other side sent with its own request to end.</summary>
    byte[]? receivedData { get; }
}
