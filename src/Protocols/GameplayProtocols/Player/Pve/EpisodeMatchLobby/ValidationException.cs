/*
 * Gives the refusals to start a match one exception type per reason, with no data beyond the type,
 * so a caller can catch ValidationException for the group or a sealed type for one reason.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;

/// <summary>Why the server refuses to start a match.</summary>
public abstract class ValidationException : SoftProtocolException;

public sealed class BoosterTimerMustBeChosenException : ValidationException;

public sealed class BoosterTimerExpiredException : ValidationException;

public sealed class BoosterTicketsEmptyException : ValidationException;

public sealed class EnergyFreePeriodMustBeChosenException : ValidationException;

public sealed class EnergyFreePeriodNotActiveException : ValidationException;

public sealed class EnergyTicketsEmptyException : ValidationException;
