/*
 * Signals by its type alone that the purchase may be sent again later.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.IapCurrencyBuyer;

public sealed class TryAgainLaterException : SoftProtocolException;
