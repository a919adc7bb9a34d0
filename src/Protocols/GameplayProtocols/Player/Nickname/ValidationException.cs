/*
 * Groups the reasons for refusing a nickname under one abstract base, so a handler can catch
 * ValidationException for them all or one reason alone.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.Nickname;

/// <summary>Why the server refuses a nickname.</summary>
public abstract class ValidationException : SoftProtocolException;

public sealed class EmptyNameException : ValidationException;

public sealed class MaxLengthExceededException : ValidationException;

public sealed class NonAvailableSymbolsException : ValidationException;

public sealed class NotTrimmedException : ValidationException;

public sealed class ForbiddenPatternException : ValidationException;
