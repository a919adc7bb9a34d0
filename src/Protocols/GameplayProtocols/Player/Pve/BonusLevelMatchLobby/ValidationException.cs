/*
 * Serves as the abstract base for refused match requests.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.Pve.BonusLevelMatchLobby;

public abstract class ValidationException : SoftProtocolException;
