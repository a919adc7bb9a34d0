/*
 * Defines the match connection handshake: the initiator calls Connect with a session token, and
 * the acceptor gets that token along with the connection it belongs to.
 */
using QuarnMobile.Network.Application;

namespace Common.Matches;

public partial interface IConnection : IRpcConnectionProtocol<IConnection.IInitiator, IConnection.IAcceptor>
{
    public interface IInitiator : IRpcConnectionInitiator
    {
        IConnectOperation Connect(string sessionToken);
    }

    public interface IAcceptor : IRpcConnectionAcceptor
    {
        void Connect(IRpcConnection connection, string sessionToken);
    }
}
