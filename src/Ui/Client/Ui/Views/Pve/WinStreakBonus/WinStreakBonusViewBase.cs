/*
 * Common type of the locked and open win streak bonus.
 */
namespace Client.Ui.Views.Pve.WinStreakBonus;

public abstract class WinStreakBonusViewBase;
