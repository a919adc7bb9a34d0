/*
 * Holds a bonus level match's level index and boosters.
 */
using Common.DataTypes.Pve;

namespace Common.GameplayProtocols.Player.Pve.BonusLevelMatch;

public sealed class MatchServerContext
{
    public int bonusLevelIndex;
    public required List<PveMetaBoosterType> boosters;
}
