/*
 * Carries no data, so handlers recognise this soft failure by type.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public sealed class EventIsNotActiveSoftProtocolException : SoftProtocolException;
