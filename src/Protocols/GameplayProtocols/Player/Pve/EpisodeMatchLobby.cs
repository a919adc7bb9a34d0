/*
 * Lets a client ask for an episode match, choosing the level, boosters and way to pay.
 * RequestMatch returns just completion, and a refusal is expressed as a ValidationException
 * subtype.
 */
using System.Collections;
using Common.DataTypes.Pve;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;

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
    public required string episodeKey;
    public int episodeLevelIndex;
    public required Dictionary<PveMetaBoosterType, BoosterState> boosters;
    public EntryFee entryFee;

    /// <summary>
    /// Zero means TicketsSelected, so the default that TryGetValue leaves for a missing key would
    /// read as a selected booster.
    /// </summary>
    public enum BoosterState
    {
        TicketsSelected = 0,
        TicketsNotSelected = 1,
        FreePeriodSelected = 2,
    }

    /// <summary>
    /// A request that leaves entryFee unset pays with EnergyTickets, since that is 0.
    /// </summary>
    public enum EntryFee
    {
        EnergyTickets = 0,
        EnergyFreePeriod = 1,
        AdFree = 2,
    }
}

/// <summary>Why the server refuses to start a match.</summary>
public abstract class ValidationException : SoftProtocolException;

/// <summary>
/// These subtypes add no message or data, so the type itself is the reason.
/// </summary>
public sealed class BoosterTimerMustBeChosenException : ValidationException;

public sealed class BoosterTimerExpiredException : ValidationException;

public sealed class BoosterTicketsEmptyException : ValidationException;

public sealed class EnergyFreePeriodMustBeChosenException : ValidationException;

public sealed class EnergyFreePeriodNotActiveException : ValidationException;

public sealed class EnergyTicketsEmptyException : ValidationException;
