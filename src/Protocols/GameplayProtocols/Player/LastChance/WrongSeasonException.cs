/*
 * Signals a season mismatch as a kind of SoftProtocolException.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.LastChance;

public sealed class WrongSeasonException : SoftProtocolException;
