/*
 * Reports a missing match as a SoftProtocolException.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.MatchFinder;

public sealed class NoMatchFoundException : SoftProtocolException;
