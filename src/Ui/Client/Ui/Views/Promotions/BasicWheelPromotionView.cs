/*
 * Tile for the basic wheel, showing how many tickets there are.
 */
namespace Client.Ui.Views.Promotions;

public class BasicWheelPromotionView : BaseSpinWheelPromotionView
{
    public int ticketsCount;
}
