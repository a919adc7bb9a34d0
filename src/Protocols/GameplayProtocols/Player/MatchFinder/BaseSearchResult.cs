/*
 * Declares the search outcome base and three failures, which add no data beyond its matchActionId.
 */
namespace Common.GameplayProtocols.Player.MatchFinder;

public abstract class BaseSearchResult
{
    public required string matchActionId;
}

public sealed class InternalErrorResult : BaseSearchResult;

public sealed class CancelResult : BaseSearchResult;

public sealed class TimeoutResult : BaseSearchResult;
