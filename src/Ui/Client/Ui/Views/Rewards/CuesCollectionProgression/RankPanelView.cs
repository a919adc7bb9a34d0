/*
 * Shows the player's avatar beside the rank level and its bonuses.
 */
using Common.Ui.Views;

namespace Client.Ui.Views.Rewards.CuesCollectionProgression;

public class RankPanelView
{
    public ProfileAvatarView avatar;
    public int level;
    public RankBonusesView bonuses;
}
