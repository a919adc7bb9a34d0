/*
 * Declares the call by which a client tells the server its IP address, as text alone or with the
 * IPv4 address as a number too, and the flag that records a request.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClientIp;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SendClientIp(string ip);
        IAsyncOperation SendClientIpWithV4Int(string ip, uint ipv4Int);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SendClientIp(string ip);
        IEnumerator SendClientIpWithV4Int(string ip, uint ipv4Int);
    }
}

public sealed class ServerContext
{
    public bool requested;
}
