/*
 * Gives a failed command its own exception type, passing the message to SoftProtocolException.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.Cheats;

public sealed class CommandExecutionFailedException(string message) : SoftProtocolException(message);
