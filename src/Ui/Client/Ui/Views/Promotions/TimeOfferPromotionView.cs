/*
 * Tile for a timed offer, which is identified by its offer key.
 */
using Orvex;

namespace Client.Ui.Views.Promotions;

public class TimeOfferPromotionView : BasePromotionView
{
    public string localizedKey;
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
    public string offerKey;
    public Sprite sprite;
}
