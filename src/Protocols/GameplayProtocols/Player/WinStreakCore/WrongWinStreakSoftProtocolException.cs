/*
 * Distinguished by type, so it can be caught apart from EventIsNotActiveSoftProtocolException.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.WinStreakCore;

public sealed class WrongWinStreakSoftProtocolException : SoftProtocolException;
