/*
 * The bonus state that carries both a time left and a number of daily spins.
 */
namespace Client.Ui.Views.SpinWheelSeasonBonus;

public class ActiveState : BaseState
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
    public int dailyBonusSpins;
}
