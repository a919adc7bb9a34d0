/*
 * Defines the login: the initiator sends a token, and the acceptor's coroutine gets it together
 * with the new connection, so it can equip the connection or throw to refuse it.
 */
using System.Collections;
using QuarnMobile.Network.Application;

namespace Sample;

public interface IConnection : IRpcConnectionProtocol<IConnection.IInitiator, IConnection.IAcceptor>
{
    interface IInitiator : IRpcConnectionInitiator
    {
        IConnectOperation Connect(string token);
    }

    interface IAcceptor : IRpcConnectionAcceptor
    {
        IEnumerator Connect(IRpcConnection connection, string token);
    }

    class DisconnectCodes : BaseDisconnectCodes<DisconnectCodes>
    {
        public static readonly Code Kicked = 3;
    }
}
