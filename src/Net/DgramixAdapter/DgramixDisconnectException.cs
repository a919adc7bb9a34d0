using System.Net.Sockets;

namespace QuarnMobile.Network.DgramixAdapter;

public sealed class DgramixDisconnectException : Exception
{
    public DgramixDisconnectException(LiteNetLib.DisconnectReason reason, SocketError socketErrorCode)
    {
        Data["Reason"] = reason;
        Data["SocketErrorCode"] = socketErrorCode;
    }
}
