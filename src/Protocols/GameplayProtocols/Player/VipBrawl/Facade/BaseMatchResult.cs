/*
 * Models the outcome of applying a match as one of three subclasses; expired and cancelled matches
 * have no winner field or delta.
 */
namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public abstract class BaseMatchResult;

public sealed class ExpiredMatchResult : BaseMatchResult;

public sealed class CancelledMatchResult : BaseMatchResult;

public sealed class AppliedMatchResult : BaseMatchResult
{
    public bool won;
    public required LocalPlayerDelta localPlayerDelta;
}
