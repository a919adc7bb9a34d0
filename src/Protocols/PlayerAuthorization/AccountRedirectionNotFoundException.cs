/*
 * Signals that an account redirection was not found, without further data.
 */
using QuarnMobile.Network.Application;

namespace Common.PlayerAuthorization;

public sealed class AccountRedirectionNotFoundException : BaseProtocolException;
