/*
 * Tells by an exception's type whether it should be sent as a report.
 */
using Client.Misc;
using Client.Services.LastExceptionRepository;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;
using MatchCodes = Common.Matches.IConnection.DisconnectCodes;
using PlayerCodes = Common.Players.IConnection.DisconnectCodes;

namespace Client.PlatformOrvex;

/// <summary>The server needs no report of what it decided itself, nor of a bad line.</summary>
public sealed class ExceptionsFilter : IExceptionsFilter
{
    /// <summary>
    /// The arms are tried from the top, so the NoError and Missing types must stay above their base
    /// types. A disconnect code with no mapping becomes a MissingDisconnectException and gives
    /// true, while the other exceptions of that base give false. Null matches no type and falls to
    /// the last arm, so it gives true like an unlisted exception.
    /// </summary>
    public bool NeedSendException(Exception? exception) => exception switch
    {
        BaseProtocolException => false,
        ClientIsNewerException or ClientIsOlderException or ConnectionLostException => false,
        ServerUnreachableException or ResolveHostException => false,
        InitializationTimeoutException or RpcInterruptedException or RpcResultAckInterruptedException => false,
        RpcResultTimeoutException or RpcResultAckTimeoutException => false,
        RemoteInternalErrorException or InternetCheckFailedException => false,
        PlayerCodes.NoErrorDisconnectException or PlayerCodes.MissingDisconnectException => true,
        MatchCodes.NoErrorDisconnectException or MatchCodes.MissingDisconnectException => true,
        PlayerCodes.BaseDisconnectException or MatchCodes.BaseDisconnectException => false,
        _ => true
    };
}
