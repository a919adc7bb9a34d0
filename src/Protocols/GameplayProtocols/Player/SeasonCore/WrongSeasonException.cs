/*
 * Soft protocol error for a request that concerns the wrong season.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.SeasonCore;

public sealed class WrongSeasonException : SoftProtocolException;
