using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.DgramixAdapter;

/// <summary>Why this side ends the connection, and what it tells the other side.</summary>
public sealed class DisconnectRequest
{
    private DisconnectRequest(DisconnectReason reason, Exception? exception = null, byte[]? data = null)
    {
        this.reason = reason;
        this.exception = exception;
        dataToSend = [(byte)reason, .. data ?? []];
    }

    public DisconnectReason reason { get; }
    public Exception? exception { get; }
    public byte[] dataToSend { get; }

    public static DisconnectRequest NewTimeout() => new(DisconnectReason.Timeout);

    public static DisconnectRequest NewInternalError(Exception exception) => new(DisconnectReason.InternalError, exception);

    public static DisconnectRequest NewDisconnectCalled(byte[]? data) => new(DisconnectReason.DisconnectCalled, data: data);
}
