/*
 * Adds the match id and opponent to the search outcome.
 */
namespace Common.GameplayProtocols.Player.MatchFinder;

public sealed class SuccessResult : BaseSearchResult
{
    public long matchId;
    public required OpponentInfo opponentInfo;
}
