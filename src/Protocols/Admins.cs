/*
 * Declares how an admin logs in over a connection: the initiator's Connect sends a login and a
 * password hash, and the acceptor's Connect gets both together with the connection. Refusals are
 * told apart by exception type.
 */
using System.Collections;
using QuarnMobile.Network.Application;

namespace Common.Admins;

public partial interface IConnection : IRpcConnectionProtocol<IConnection.IInitiator, IConnection.IAcceptor>
{
    public interface IInitiator : IRpcConnectionInitiator
    {
        IConnectOperation Connect(string login, uint passwordHash);
    }

    public interface IAcceptor : IRpcConnectionAcceptor
    {
        IEnumerator Connect(IRpcConnection connection, string login, uint passwordHash);
    }
}

public sealed class InvalidCredentialsException : BaseProtocolException;

public sealed class UserNotFoundException : BaseProtocolException;

public sealed class WrongPasswordException : BaseProtocolException;
