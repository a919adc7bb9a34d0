/*
 * Soft protocol error for a sign-in token that has expired.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.SignInWithApple;

public sealed class ExpiredTokenSoftProtocolException : SoftProtocolException;
