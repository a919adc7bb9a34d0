/*
 * Signals rejected registration credentials by its type, without extra data.
 */
using QuarnMobile.Network.Application;

namespace Common.AdminsRegistration;

public sealed class InvalidCredentialsException : BaseProtocolException;
