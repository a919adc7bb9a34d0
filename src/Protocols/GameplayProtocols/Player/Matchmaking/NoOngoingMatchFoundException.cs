/*
 * Signals, as a soft protocol error, that no ongoing match was found.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class NoOngoingMatchFoundException : SoftProtocolException;
