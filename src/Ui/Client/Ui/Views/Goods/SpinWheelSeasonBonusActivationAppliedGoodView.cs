/*
 * Reports a granted spin wheel season bonus by its bonus spins.
 */
namespace Client.Ui.Views.Goods;

public class SpinWheelSeasonBonusActivationAppliedGoodView : BaseAppliedGoodView
{
    public int bonusSpins;
}
