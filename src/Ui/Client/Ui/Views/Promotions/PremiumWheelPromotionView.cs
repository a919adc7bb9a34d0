/*
 * Tile for the premium wheel, showing how many tickets there are.
 */
namespace Client.Ui.Views.Promotions;

public class PremiumWheelPromotionView : BaseSpinWheelPromotionView
{
    public int ticketsCount;
}
