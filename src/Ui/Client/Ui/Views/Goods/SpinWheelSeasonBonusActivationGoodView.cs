/*
 * Describes a spin wheel season bonus on offer by its spins.
 */
namespace Client.Ui.Views.Goods;

public class SpinWheelSeasonBonusActivationGoodView : BaseGoodView
{
    public int bonusSpins;
}
