/*
 * Open form of the win streak bonus: streak, its maximum and hits.
 */
namespace Client.Ui.Views.Pve.WinStreakBonus;

public class WinStreakBonusView : WinStreakBonusViewBase
{
    public int winStreak;
    public int maxWinStreak;
    public int currentBonusHits;
}
