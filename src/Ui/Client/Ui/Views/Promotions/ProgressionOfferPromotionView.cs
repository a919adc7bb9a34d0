/*
 * Tile for a progression offer, with background and live time left.
 */
using Orvex;

namespace Client.Ui.Views.Promotions;

public class ProgressionOfferPromotionView : BasePromotionView
{
    public Sprite offerBackground;
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
