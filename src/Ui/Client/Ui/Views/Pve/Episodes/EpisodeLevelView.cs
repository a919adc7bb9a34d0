/*
 * Describes a real level by two indexes, within the episode and overall, plus difficulty.
 */
using Common.DataTypes.Pve;

namespace Client.Ui.Views.Pve.Episodes;

public class EpisodeLevelView : BaseEpisodeLevelView
{
    public int episodeLevelIndex;

    /// <summary>Counted over all episodes.</summary>
    public int totalLevelIndex;

    public LevelDifficulty difficulty;
}
