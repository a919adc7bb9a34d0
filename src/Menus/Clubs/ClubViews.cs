/*
 * Plain data from which a club's card is filled, with no logic of its own.
 */
using Client.Ui.Views.ClubMaxProgressRewards;
using Common.GameplayProtocols.Player.ClubMatch;
using Orvex;

namespace Client.Ui.Views.Clubs;

public class Club
{
    /// <summary>
    /// Counts from 0; the card shows it plus 1.
    /// </summary>
    public int clubIndex;
    public ClubMatchConfig clubMatchConfig;
    public ClubMaxProgressRewardsView maxProgressRewardsView;
    public int clubPoints;
    public int maxClubPoints;
    public int totalClubPointsToUnlock;
    public int cuesCollectionLevelToUnlock;
    public bool isUnlocked;
    /// <summary>
    /// Kept apart from isUnlocked, so a condition can be met while the club is still locked.
    /// </summary>
    public bool ratingConditionUnlocked;
    public bool cuesCollectionLevelConditionUnlocked;
    public Sprite logo;
    public string shortRulesDescription;
    public RuleView[] rules;
    public Gradient backgroundGradient;
    public Color panelColor;
}

public class RuleView
{
    public string label;
    public string value;
}

public enum TabType
{
    Rewards,
    Info,
    Rules,
}
