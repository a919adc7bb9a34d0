/*
 * Lobby tile for the hard offer, with a live time left.
 */
namespace Client.Ui.Views.Promotions;

public class HardOfferPromotionView : BasePromotionView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
