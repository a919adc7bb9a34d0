/*
 * Signals an expired season by its type alone, without further details.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.FinishedSeasons;

public sealed class SeasonExpiredException : SoftProtocolException;
