/*
 * Lobby tile for the starter pack, with a live time left.
 */
namespace Client.Ui.Views.Promotions;

public class StarterPackPromotionView : BasePromotionView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
