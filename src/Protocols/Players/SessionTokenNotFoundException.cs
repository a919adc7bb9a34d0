/*
 * Signals with a fixed message that a session token is unknown.
 */
using QuarnMobile.Network.Application;

namespace Common.Players;

public sealed class SessionTokenNotFoundException() : BaseProtocolException("Session token not found");
