/*
 * Signals a protocol error for a league event that is not active.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.NewestLeagues;

public sealed class EventIsNotActiveProtocolException : BaseProtocolException;
