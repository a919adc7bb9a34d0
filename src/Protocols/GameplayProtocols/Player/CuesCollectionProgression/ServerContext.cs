/*
 * Holds collection progress together with the tables that give it meaning. The rank index points
 * into ranks, collected rewards point into stages, and cue points are found by cue key and then by
 * level. Replacing a table therefore affects the indexes that refer to it.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.CuesCollectionProgression;

public sealed class ServerContext
{
    public int points;
    public int lastWatchedPoints;
    public int rankIndex;

    /// <summary>Indexes of stages.</summary>
    public required HashSet<int> collectedRewards;

    public required Stage[] stages;
    public required RankBonusSpecification[] ranks;
    public required Dictionary<string, CueCollectionPoints> cueCollectionPoints;

    public sealed class Stage
    {
        public int pointsToUnlock;
        public required IClientGood reward;
    }
}
