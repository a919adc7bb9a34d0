/*
 * Adds level and highlight flags to a league row taken by a member.
 */
using Orvex;

namespace Client.Ui.Views.Leagues;

public class LeagueMemberView : BaseLeagueMemberView
{
    public int levelIndex;
    /// <summary>
    /// Null when the level has no background prefab to show.
    /// </summary>
    public RectTransform? levelBackgroundPrefab;
    public bool isPlayer;
    public bool needSelection;
    public bool needShield;
}
