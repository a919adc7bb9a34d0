/*
 * Signals an expired win streak by its type alone, without details.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.FinishedWinStreaks;

public sealed class WinStreakExpiredException : SoftProtocolException;
