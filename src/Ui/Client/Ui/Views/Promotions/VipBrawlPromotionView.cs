/*
 * Tile for the VIP brawl, with live finish time and background.
 */
using Orvex;

namespace Client.Ui.Views.Promotions;

public class VipBrawlPromotionView : BasePromotionView
{
    public IDynamicDataProvider<TimeSpan> finishTimeProvider;
    public Sprite backgroundSprite;
}
