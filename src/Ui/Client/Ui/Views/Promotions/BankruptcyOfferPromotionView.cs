/*
 * Lobby tile for the bankruptcy offer, with a live time left.
 */
namespace Client.Ui.Views.Promotions;

public class BankruptcyOfferPromotionView : BasePromotionView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
