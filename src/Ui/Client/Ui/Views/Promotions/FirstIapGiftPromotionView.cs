/*
 * Tile for the first purchase gift, with a flag for reaching it.
 */
namespace Client.Ui.Views.Promotions;

public class FirstIapGiftPromotionView : BasePromotionView
{
    public bool isReached;
}
