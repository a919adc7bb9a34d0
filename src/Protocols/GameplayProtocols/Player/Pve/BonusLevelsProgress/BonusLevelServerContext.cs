namespace Common.GameplayProtocols.Player.Pve.BonusLevelsProgress;

public sealed class BonusLevelServerContext
{
    /// <summary>Of the episode on whose table the level is played.</summary>
    public required string episodeKey;
}
