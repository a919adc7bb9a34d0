/*
 * Tells callers by its type alone which soft failure occurred.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.WinStreakCore;

public sealed class EventIsNotActiveSoftProtocolException : SoftProtocolException;
