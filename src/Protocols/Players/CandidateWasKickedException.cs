/*
 * Signals with a fixed message that a candidate was kicked.
 */
using QuarnMobile.Network.Application;

namespace Common.Players;

public sealed class CandidateWasKickedException() : BaseProtocolException("Candidate was kicked");
