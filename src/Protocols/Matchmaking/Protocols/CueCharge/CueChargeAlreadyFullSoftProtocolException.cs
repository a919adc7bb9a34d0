/*
 * Stands for a refill request when the charge is already full.
 */
using Common.Network.Exceptions;

namespace Common.Matchmaking.Protocols.CueCharge;

public sealed class CueChargeAlreadyFullSoftProtocolException : SoftProtocolException;
