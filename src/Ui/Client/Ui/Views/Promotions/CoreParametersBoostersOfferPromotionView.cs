/*
 * Tile for the core parameters boosters offer, with its own background.
 */
using Orvex;

namespace Client.Ui.Views.Promotions;

public class CoreParametersBoostersOfferPromotionView : BasePromotionView
{
    public Sprite background;
}
