/*
 * Types the top league's leaderboard answer without adding any player data.
 */
namespace Common.GameplayProtocols.Player.NewestLeagues;

public sealed class TopLeagueData : BaseLeagueData;
