/*
 * Keeps the details in Data under "Details" and leaves the message at its default.
 */
namespace QuarnMobile.Network.Transport;

public sealed class ConnectionLostException : Exception
{
    public ConnectionLostException(string details) => Data["Details"] = details;
}
