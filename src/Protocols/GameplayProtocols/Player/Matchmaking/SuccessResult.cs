/*
 * Reports a successful search with the match id and the opponent's details.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class SuccessResult : BaseSearchResult
{
    public long matchId;
    public required BaseOpponentInfo opponentInfo;
}
