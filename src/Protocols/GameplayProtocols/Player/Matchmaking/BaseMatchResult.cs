/*
 * Roots the match outcomes; expired and cancelled matches are told by type alone.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public abstract class BaseMatchResult;

public sealed class ExpiredMatchResult : BaseMatchResult;

public sealed class CancelledMatchResult : BaseMatchResult;
