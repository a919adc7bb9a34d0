using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application;

public sealed class ServerUnreachableException : Exception
{
    public ServerUnreachableException(ServerAddress serverAddress) => Data["ServerAddress"] = serverAddress.ToString();
}
