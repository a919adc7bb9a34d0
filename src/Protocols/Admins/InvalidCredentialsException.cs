/*
 * Signals rejected admin credentials by its type, carrying no extra data.
 */
using QuarnMobile.Network.Application;

namespace Common.Admins;

public sealed class InvalidCredentialsException : BaseProtocolException;
