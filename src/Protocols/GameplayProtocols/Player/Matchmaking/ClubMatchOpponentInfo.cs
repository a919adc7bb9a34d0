/*
 * Adds club match data to the opponent; assistant, crown key and booster may each be null and need
 * checking.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class ClubMatchOpponentInfo : BaseOpponentInfo
{
    public int clubPoints;
    public Assistant? assistant;
    public int accountProgressLevelIndex;
    public int leagueIndex;
    public int cuesCollectionRank;
    public string? vipBrawlCrownKey;
    public CoreParametersBooster? coreParametersBooster;
}
