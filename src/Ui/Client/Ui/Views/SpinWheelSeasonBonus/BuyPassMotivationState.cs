/*
 * A bonus state that carries daily spins but no time left.
 */
namespace Client.Ui.Views.SpinWheelSeasonBonus;

public class BuyPassMotivationState : BaseState
{
    public int dailyBonusSpins;
}
