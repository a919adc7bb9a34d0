/*
 * Defines how a client opens its connection to the players server with a session token and a
 * description of its device. The initiator starts one of two connects, and the acceptor gets the
 * same call with the connection put first. The exceptions name reasons for a refusal.
 */
using QuarnMobile.Network.Application;

namespace Common.Players;

public partial interface IConnection : IRpcConnectionProtocol<IConnection.IInitiator, IConnection.IAcceptor>
{
    public interface IInitiator : IRpcConnectionInitiator
    {
        IConnectOperation Connect(string sessionToken, ClientInfo clientInfo);
        /// <summary>
        /// Differs from Connect only by the data that a new player brings along.
        /// </summary>
        IConnectOperation ConnectNewPlayer(string sessionToken, ClientInfo clientInfo, NewPlayerInfo newPlayerInfo);
    }

    public interface IAcceptor : IRpcConnectionAcceptor
    {
        void Connect(IRpcConnection connection, string sessionToken, ClientInfo clientInfo);
        void ConnectNewPlayer(IRpcConnection connection, string sessionToken, ClientInfo clientInfo, NewPlayerInfo newPlayerInfo);
    }
}

/// <summary>The device and the program that a player plays with.</summary>
public sealed class ClientInfo
{
    public required string bundleVersion;
    public required string deviceModel;
    public required string deviceOs;
    public required string deviceId;

    /// <summary>None when the device limits the tracking of ads.</summary>
    public string? advertisingId;

    public required string language;
    public bool isPc;
}

public sealed class NewPlayerInfo
{
    /// <summary>
    /// Both the dictionary and its values may be null, so check each before use.
    /// </summary>
    public Dictionary<string, object?>? installReferrer;
}

public sealed class CandidateWasKickedException() : BaseProtocolException("Candidate was kicked");

/// <summary>
/// Not the type of the same name in Common.PlayerAuthorization; catch the one that belongs to the
/// protocol in use.
/// </summary>
public sealed class ClusterNotInitializedException : BaseProtocolException;

public sealed class SessionTokenNotFoundException() : BaseProtocolException("Session token not found");
