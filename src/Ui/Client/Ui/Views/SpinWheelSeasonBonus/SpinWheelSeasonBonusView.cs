/*
 * Holds one bonus state, whose runtime type tells which case applies.
 */
namespace Client.Ui.Views.SpinWheelSeasonBonus;

public class SpinWheelSeasonBonusView
{
    public BaseState state;
}
