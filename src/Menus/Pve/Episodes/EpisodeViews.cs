using Common.DataTypes.Pve;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Ui.Views.Pve.Episodes;

public abstract class BaseEpisodeLevelView;

public class EmptyEpisodeLevelView : BaseEpisodeLevelView;

public class EpisodeLevelDifficultyView
{
    public LevelDifficulty levelDifficulty;
    public Color panelPlainColor;
    public Color buttonFramePlainColor;
    public Color headerFrameFillColor;
}

public class EpisodeLevelView : BaseEpisodeLevelView
{
    public int episodeLevelIndex;

    /// <summary>Counted over all episodes.</summary>
    public int totalLevelIndex;

    public LevelDifficulty difficulty;
}

public class EpisodeUnlockView
{
    public bool unlockedByRating;
    public bool unlockedByEpisodesProgress;
}

public class EpisodeView
{
    public string episodeKey;
    public bool unlocked;

    /// <summary>The index of the club to open first; null when none is asked for.</summary>
    public int? unlockRating;

    /// <summary>The same club as players count them.</summary>
    public int? unlockClub => unlockRating + 1;

    public int order;
    public RangeRaw<int> levelIndexRange;
    public bool empty;
    public Sprite background;
    public Sprite character;
    public Gradient gradient;
    public string localizedName;
}
