/*
 * Signals by its type alone that an offer is not active.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.CoreParametersBoostersOffer;

public sealed class OfferIsNotActiveSoftProtocolException : SoftProtocolException;
