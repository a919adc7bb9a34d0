/*
 * Describes a level by its difficulty and goals. A goal's runtime type tells what to count, and
 * targetCount tells how much of it is needed.
 */
using Common.DataTypes.Pve;

namespace Common.GameplayProtocols.Player.Pve.EpisodesProgress;

public sealed class EpisodeLevelContext
{
    public LevelDifficulty difficulty;
    public required BaseGoal[] goals;

    public abstract class BaseGoal
    {
        public int targetCount;
    }

    public sealed class PotXBallsGoal : BaseGoal;

    public sealed class PotXTypedBallsGoal : BaseGoal
    {
        public required string ballTargetKey;
    }
}
