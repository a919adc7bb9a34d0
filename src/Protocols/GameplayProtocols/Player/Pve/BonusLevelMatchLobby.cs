/*
 * Defines the client's request for a bonus level match, sent as a MatchRequest, and the exceptions
 * for refusing it.
 */
using System.Collections;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.BonusLevelMatchLobby;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation RequestMatch(MatchRequest matchRequest);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator RequestMatch(MatchRequest matchRequest);
    }
}

public sealed class MatchRequest
{
    public int bonusLevelIndex;
}

/// <summary>
/// Catching this base also covers LevelNotOfferedException.
/// </summary>
public abstract class ValidationException : SoftProtocolException;

public sealed class LevelNotOfferedException : ValidationException;
