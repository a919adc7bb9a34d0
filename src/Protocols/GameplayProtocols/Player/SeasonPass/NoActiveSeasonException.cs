/*
 * Soft protocol error for a pass purchase without an active season.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.SeasonPass;

public sealed class NoActiveSeasonException : SoftProtocolException;
