/*
 * Signals a repeated reward token, as a soft protocol exception.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.AdCurrency;

public sealed class RewardTokenIsAlreadyAddedException : SoftProtocolException;
