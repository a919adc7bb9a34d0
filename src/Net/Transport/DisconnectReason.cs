namespace QuarnMobile.Network.Transport;

/// <summary>The first byte that a side sends when it ends a connection.</summary>
public enum DisconnectReason
{
    Unknown,
    Timeout,
    InternalError,
    DisconnectCalled
}
