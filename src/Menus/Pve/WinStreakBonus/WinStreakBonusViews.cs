using Client.Ui.Views.Pve.Goals;

namespace Client.Ui.Views.Pve.WinStreakBonus;

public abstract class WinStreakBonusViewBase;

public class WinStreakBonusLockedView : WinStreakBonusViewBase
{
    public MatchGoalView[] matchGoalViews;
}

public class WinStreakBonusView : WinStreakBonusViewBase
{
    public int winStreak;
    public int maxWinStreak;
    public int currentBonusHits;
}
