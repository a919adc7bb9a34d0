/*
 * Gives a failed SetWatched a soft exception type of its own.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.Offers.TimeOffers;

public sealed class SetWatchedFailedSoftProtocolException : SoftProtocolException;
