/*
 * Describes the opponent found; crown key, booster and assistant may be null, while nickname and
 * avatar are required.
 */
namespace Common.GameplayProtocols.Player.MatchFinder;

public sealed class OpponentInfo
{
    public required Nickname nickname;
    public required BaseAvatar avatar;
    public int accountProgressLevelIndex;
    public int leagueIndex;
    public int cuesCollectionRank;
    public string? vipBrawlCrownKey;
    public CoreParametersBooster? coreParametersBooster;
    public int clubPoints;
    public Assistant? assistant;
}
