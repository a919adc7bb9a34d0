/*
 * Reports a failed recharge as a soft protocol exception with a message.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.AssistantsEnergy;

public sealed class AssistantRechargeException(string message) : SoftProtocolException(message);
