/*
 * Signals a wrong admin password by its type, without extra data.
 */
using QuarnMobile.Network.Application;

namespace Common.Admins;

public sealed class WrongPasswordException : BaseProtocolException;
