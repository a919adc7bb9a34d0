using Common.Ui.Views;
using Orvex;

namespace Client.Core;

/// <summary>What the match shows of a participant, and whether a bot plays it.</summary>
public class MatchPlayer
{
    public bool ai;

    /// <summary>From 0 to 1.</summary>
    public float aiDifficulty;
    public int rating;
    public int accountProgressLevelIndex;
    public SceneObject? levelBackground;
    public ProfileAvatarView avatar = null!;
}
