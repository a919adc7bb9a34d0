/*
 * Makes the shared already-attached error specific to Apple sign-in.
 */
using Common.GameplayProtocols.Player.ExternalAuthorization;

namespace Common.GameplayProtocols.Player.SignInWithApple;

public sealed class UserAlreadyAttachedSoftProtocolException : UserAlreadyAttachedException;
