using System.Net.Sockets;
using LiteNetLib;

namespace QuarnMobile.Network.DgramixAdapter;

public sealed class DgramixDisconnectException : Exception
{
    public DgramixDisconnectException(LiteNetLib.DisconnectReason reason, SocketError socketErrorCode)
    {
        Data["Reason"] = reason;
        Data["SocketErrorCode"] = socketErrorCode;
    }
}

public sealed class WrongUnderlyingClientStateException : Exception
{
    public WrongUnderlyingClientStateException(ConnectionState state) : base("Wrong underlying client state") => Data["State"] = state;
}
