/*
 * Derives the match's connection status from the RPC connection at each read and stores no status
 * of its own, so there is no event and callers have to poll.
 */
using Common.Network.DisconnectCodeRpcConnectionDecorator;
using QuarnMobile.Network.Application;
using static Common.Matches.IConnection.DisconnectCodes;

namespace Client.PvpClubMatch.ConnectionMonitor;

/// <summary>The last two members may be read once the connection has ended.</summary>
public interface IModel
{
    bool isDisconnected { get; }
    Exception disconnectException { get; }
    bool isDisconnectedWithSuccessMatchFinished { get; }
}

internal sealed class Model(IRpcConnection connection) : IModel
{
    private readonly DisconnectDataToExceptionConverter<BaseDisconnectException> _converter
        = new(Map, code => new MissingDisconnectException(code));

    public bool isDisconnected => connection.stateMachine.state == RpcConnectionState.Disconnected;
    public Exception disconnectException => _converter.Convert(connection.disconnectData);
    /// <summary>
    /// Converts the disconnect data again and tests the type, so it has the same precondition as
    /// disconnectException.
    /// </summary>
    public bool isDisconnectedWithSuccessMatchFinished => disconnectException is SuccessMatchFinishDisconnectException;
}
