/*
 * Defines how a client joins a match connection and the errors that can arise: the initiator
 * presents a session token, and the acceptor receives it with the new connection.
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

/// <summary>
/// These exceptions carry no data, so each reason for a failed join needs its own type.
/// </summary>
public sealed class CandidateWasKickedException : BaseProtocolException;

public sealed class ClusterNotInitializedException : BaseProtocolException;

public sealed class MatchFinishedWhileConnectingException : BaseProtocolException;

public sealed class NoMatchFoundException : BaseProtocolException;

public sealed class SessionTokenNotFoundException : BaseProtocolException;
