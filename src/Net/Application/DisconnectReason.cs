namespace QuarnMobile.Network.Application;

/// <summary>The first byte of what a connection tells the other side at its end.</summary>
internal enum DisconnectReason : byte
{
    Unknown,
    DisconnectCalled,
    InternalError
}
