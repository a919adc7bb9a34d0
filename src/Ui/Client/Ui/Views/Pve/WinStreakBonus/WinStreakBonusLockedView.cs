/*
 * Locked form of the win streak bonus, listing match goals instead.
 */
using Client.Ui.Views.Pve.Goals;

namespace Client.Ui.Views.Pve.WinStreakBonus;

public class WinStreakBonusLockedView : WinStreakBonusViewBase
{
    public MatchGoalView[] matchGoalViews;
}
